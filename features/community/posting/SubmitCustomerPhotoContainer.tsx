import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function SubmitCustomerPhotoContainer() {
  return <ScreenPlaceholder />;
}
