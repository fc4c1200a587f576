import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function RecommendGuideChat() {
  return <ScreenPlaceholder />;
}
