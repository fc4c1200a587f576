import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function SalesCodeCreatorContainer() {
  return <ScreenPlaceholder />;
}
