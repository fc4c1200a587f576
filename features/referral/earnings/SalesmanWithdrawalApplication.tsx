import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function SalesmanWithdrawalApplication() {
  return <ScreenPlaceholder />;
}
