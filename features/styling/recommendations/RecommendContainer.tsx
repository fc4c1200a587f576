import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function RecommendContainer() {
  return <ScreenPlaceholder />;
}
