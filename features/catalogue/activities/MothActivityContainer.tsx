import { ScreenPlaceholder } from '../../../common/placeholder/ScreenPlaceholder';

export default function MothActivityContainer() {
  return <ScreenPlaceholder />;
}
