import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function MyCustomerPhotosContainer() {
  return <ScreenPlaceholder />;
}
