import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function MallPaymentSuccessContainer() {
  return <ScreenPlaceholder />;
}
