import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function UsePromoCodeContainer() {
  return <ScreenPlaceholder />;
}
