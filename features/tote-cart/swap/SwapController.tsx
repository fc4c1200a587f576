import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function SwapController() {
  return <ScreenPlaceholder />;
}
