import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function ToteBuyClothesContainer() {
  return <ScreenPlaceholder />;
}
