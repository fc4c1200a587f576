import { ScreenPlaceholder } from '../../../common/placeholder/ScreenPlaceholder';

export default function ProductsAccessoryContainer() {
  return <ScreenPlaceholder />;
}
