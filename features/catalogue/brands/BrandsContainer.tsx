import { ScreenPlaceholder } from '../../../common/placeholder/ScreenPlaceholder';

export default function BrandsContainer() {
  return <ScreenPlaceholder />;
}
