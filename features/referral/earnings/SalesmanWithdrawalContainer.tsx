import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function SalesmanWithdrawalContainer() {
  return <ScreenPlaceholder />;
}
