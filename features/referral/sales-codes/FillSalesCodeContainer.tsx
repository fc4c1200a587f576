import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function FillSalesCodeContainer() {
  return <ScreenPlaceholder />;
}
