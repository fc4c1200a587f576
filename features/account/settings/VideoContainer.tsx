import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function VideoContainer() {
  return <ScreenPlaceholder />;
}
