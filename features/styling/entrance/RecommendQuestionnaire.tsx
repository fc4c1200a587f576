import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function RecommendQuestionnaire() {
  return <ScreenPlaceholder />;
}
