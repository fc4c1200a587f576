import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function MySatisfiedClosetContainer() {
  return <ScreenPlaceholder />;
}
