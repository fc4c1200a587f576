import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function SwapOnboardingController() {
  return <ScreenPlaceholder />;
}
