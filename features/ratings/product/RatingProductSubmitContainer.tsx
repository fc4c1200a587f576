import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function RatingProductSubmitContainer() {
  return <ScreenPlaceholder />;
}
