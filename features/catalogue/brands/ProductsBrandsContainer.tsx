import { ScreenPlaceholder } from '../../../common/placeholder/ScreenPlaceholder';

export default function ProductsBrandsContainer() {
  return <ScreenPlaceholder />;
}
