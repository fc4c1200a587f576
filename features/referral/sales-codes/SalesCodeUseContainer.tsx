import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function SalesCodeUseContainer() {
  return <ScreenPlaceholder />;
}
