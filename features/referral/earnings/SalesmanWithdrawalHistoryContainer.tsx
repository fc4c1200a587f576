import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function SalesmanWithdrawalHistoryContainer() {
  return <ScreenPlaceholder />;
}
