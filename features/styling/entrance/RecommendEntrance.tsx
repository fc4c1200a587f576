import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function RecommendEntrance() {
  return <ScreenPlaceholder />;
}
