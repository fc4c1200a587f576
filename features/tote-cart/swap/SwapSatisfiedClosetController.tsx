import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function SwapSatisfiedClosetController() {
  return <ScreenPlaceholder />;
}
