import { ScreenPlaceholder } from '../../../common/placeholder/ScreenPlaceholder';

export default function SpecialActivityContainer() {
  return <ScreenPlaceholder />;
}
