import { ScreenPlaceholder } from '../../../common/placeholder/ScreenPlaceholder';

export default function ProductsViewableRecordContainer() {
  return <ScreenPlaceholder />;
}
