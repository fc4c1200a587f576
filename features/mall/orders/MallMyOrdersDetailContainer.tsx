import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function MallMyOrdersDetailContainer() {
  return <ScreenPlaceholder />;
}
