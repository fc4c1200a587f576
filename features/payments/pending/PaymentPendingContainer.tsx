import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function PaymentPendingContainer() {
  return <ScreenPlaceholder />;
}
