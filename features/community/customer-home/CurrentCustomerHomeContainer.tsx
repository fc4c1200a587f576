import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function CurrentCustomerHomeContainer() {
  return <ScreenPlaceholder />;
}
