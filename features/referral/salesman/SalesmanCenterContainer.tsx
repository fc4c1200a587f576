import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function SalesmanCenterContainer() {
  return <ScreenPlaceholder />;
}
