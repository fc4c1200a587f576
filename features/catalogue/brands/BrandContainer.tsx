import { ScreenPlaceholder } from '../../../common/placeholder/ScreenPlaceholder';

export default function BrandContainer() {
  return <ScreenPlaceholder />;
}
