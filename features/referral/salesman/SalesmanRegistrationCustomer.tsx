import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function SalesmanRegistrationCustomer() {
  return <ScreenPlaceholder />;
}
