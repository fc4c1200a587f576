import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function TaggingCustomerPhotosContainer() {
  return <ScreenPlaceholder />;
}
