import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function RatingProductCheckContainer() {
  return <ScreenPlaceholder />;
}
