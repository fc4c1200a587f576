import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function CouponContainer() {
  return <ScreenPlaceholder />;
}
