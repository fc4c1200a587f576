import { ScreenPlaceholder } from '../../../common/placeholder/ScreenPlaceholder';

export default function JustInStockContainer() {
  return <ScreenPlaceholder />;
}
