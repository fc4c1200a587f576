import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function RecommendStylingServiceViewedContainer() {
  return <ScreenPlaceholder />;
}
