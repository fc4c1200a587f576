import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function RefundingFreeServiceContainer() {
  return <ScreenPlaceholder />;
}
