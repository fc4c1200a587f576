import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function SalesmanWithdrawalDetailContainer() {
  return <ScreenPlaceholder />;
}
