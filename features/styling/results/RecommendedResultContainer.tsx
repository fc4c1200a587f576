import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function RecommendedResultContainer() {
  return <ScreenPlaceholder />;
}
