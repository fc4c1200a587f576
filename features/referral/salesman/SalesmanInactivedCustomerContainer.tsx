import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function SalesmanInactivedCustomerContainer() {
  return <ScreenPlaceholder />;
}
