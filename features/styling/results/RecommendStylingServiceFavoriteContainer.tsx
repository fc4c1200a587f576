import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function RecommendStylingServiceFavoriteContainer() {
  return <ScreenPlaceholder />;
}
