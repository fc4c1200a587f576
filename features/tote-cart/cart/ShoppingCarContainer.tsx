import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function ShoppingCarContainer() {
  return <ScreenPlaceholder />;
}
