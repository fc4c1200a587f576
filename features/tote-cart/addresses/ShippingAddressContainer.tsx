import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function ShippingAddressContainer() {
  return <ScreenPlaceholder />;
}
