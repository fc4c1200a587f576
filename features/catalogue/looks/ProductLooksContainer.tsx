import { ScreenPlaceholder } from '../../../common/placeholder/ScreenPlaceholder';

export default function ProductLooksContainer() {
  return <ScreenPlaceholder />;
}
