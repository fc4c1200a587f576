import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function CustomerPhotoDetailsContainer() {
  return <ScreenPlaceholder />;
}
