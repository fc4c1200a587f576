import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function SwapClosetController() {
  return <ScreenPlaceholder />;
}
