import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function OnboardingToteContainer() {
  return <ScreenPlaceholder />;
}
