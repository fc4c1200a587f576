import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function MallShoppingCartContainer() {
  return <ScreenPlaceholder />;
}
