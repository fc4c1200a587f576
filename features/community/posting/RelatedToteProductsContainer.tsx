import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function RelatedToteProductsContainer() {
  return <ScreenPlaceholder />;
}
