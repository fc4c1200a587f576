import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function RateToteSwapContainer() {
  return <ScreenPlaceholder />;
}
