import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function SalesmanBalanceContainer() {
  return <ScreenPlaceholder />;
}
