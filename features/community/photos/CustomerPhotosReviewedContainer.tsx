import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function CustomerPhotosReviewedContainer() {
  return <ScreenPlaceholder />;
}
