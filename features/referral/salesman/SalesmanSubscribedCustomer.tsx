import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function SalesmanSubscribedCustomer() {
  return <ScreenPlaceholder />;
}
