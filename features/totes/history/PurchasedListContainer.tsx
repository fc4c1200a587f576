import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function PurchasedListContainer() {
  return <ScreenPlaceholder />;
}
