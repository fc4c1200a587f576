import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function MallMyOrdersContainer() {
  return <ScreenPlaceholder />;
}
