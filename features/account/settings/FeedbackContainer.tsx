import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function FeedbackContainer() {
  return <ScreenPlaceholder />;
}
