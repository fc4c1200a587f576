import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function SwapOccasionController() {
  return <ScreenPlaceholder />;
}
