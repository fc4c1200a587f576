import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function SalesmanGrossIncomeContainer() {
  return <ScreenPlaceholder />;
}
