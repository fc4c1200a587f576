import { ScreenPlaceholder } from '../../../common/placeholder/ScreenPlaceholder';

export default function SelectionProductListContainer() {
  return <ScreenPlaceholder />;
}
