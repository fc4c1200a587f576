import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function SalesmanOrdersContainer() {
  return <ScreenPlaceholder />;
}
