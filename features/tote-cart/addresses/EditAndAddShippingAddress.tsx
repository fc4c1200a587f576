import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function EditAndAddShippingAddress() {
  return <ScreenPlaceholder />;
}
