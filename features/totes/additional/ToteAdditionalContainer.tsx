import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function ToteAdditionalContainer() {
  return <ScreenPlaceholder />;
}
