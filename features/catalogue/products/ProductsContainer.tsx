import { ScreenPlaceholder } from '../../../common/placeholder/ScreenPlaceholder';

export default function ProductsContainer() {
  return <ScreenPlaceholder />;
}
