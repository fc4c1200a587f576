import { ScreenPlaceholder } from '../../../common/placeholder/ScreenPlaceholder';

export default function ProductsClothingContainer() {
  return <ScreenPlaceholder />;
}
