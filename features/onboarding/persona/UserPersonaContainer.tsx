import { ScreenPlaceholder } from '../../../common/placeholder/ScreenPlaceholder';

export default function UserPersonaContainer() {
  return <ScreenPlaceholder />;
}
