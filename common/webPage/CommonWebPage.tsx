import { ScreenPlaceholder } from '../placeholder/ScreenPlaceholder';

export default function CommonWebPage() {
  return <ScreenPlaceholder />;
}
