import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function OpenQuestionsContainer() {
  return <ScreenPlaceholder />;
}
