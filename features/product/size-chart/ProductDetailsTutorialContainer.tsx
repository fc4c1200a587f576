import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function ProductDetailsTutorialContainer() {
  return <ScreenPlaceholder />;
}
