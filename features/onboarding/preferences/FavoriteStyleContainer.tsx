import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function FavoriteStyleContainer() {
  return <ScreenPlaceholder />;
}
