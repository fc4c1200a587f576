import { ScreenPlaceholder } from '../../../common/placeholder/ScreenPlaceholder';

export default function NewArrivalHomeDetailContainer() {
  return <ScreenPlaceholder />;
}
