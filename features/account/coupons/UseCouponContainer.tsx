import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function UseCouponContainer() {
  return <ScreenPlaceholder />;
}
