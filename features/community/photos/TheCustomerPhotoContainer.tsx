import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function TheCustomerPhotoContainer() {
  return <ScreenPlaceholder />;
}
