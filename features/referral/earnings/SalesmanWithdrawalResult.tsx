import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function SalesmanWithdrawalResult() {
  return <ScreenPlaceholder />;
}
