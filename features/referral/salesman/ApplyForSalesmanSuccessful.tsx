import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function ApplyForSalesmanSuccessful() {
  return <ScreenPlaceholder />;
}
