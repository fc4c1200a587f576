import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function OtherCustomerHomeContainer() {
  return <ScreenPlaceholder />;
}
