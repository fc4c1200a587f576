import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function BenefitCentersContainer() {
  return <ScreenPlaceholder />;
}
