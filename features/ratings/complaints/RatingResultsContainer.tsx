import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function RatingResultsContainer() {
  return <ScreenPlaceholder />;
}
