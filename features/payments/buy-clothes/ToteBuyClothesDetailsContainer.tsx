import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function ToteBuyClothesDetailsContainer() {
  return <ScreenPlaceholder />;
}
