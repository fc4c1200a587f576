import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function OnboardingContainer() {
  return <ScreenPlaceholder />;
}
