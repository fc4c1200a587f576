import { ScreenPlaceholder } from '../../../common/placeholder/ScreenPlaceholder';

export default function CollectionContainer() {
  return <ScreenPlaceholder />;
}
