import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function PaymentPendingDetailContainer() {
  return <ScreenPlaceholder />;
}
