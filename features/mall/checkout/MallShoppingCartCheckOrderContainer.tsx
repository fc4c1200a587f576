import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function MallShoppingCartCheckOrderContainer() {
  return <ScreenPlaceholder />;
}
