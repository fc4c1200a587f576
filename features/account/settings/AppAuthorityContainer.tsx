import { ScreenPlaceholder } from '../../../common/placeholder/ScreenPlaceholder';

export default function AppAuthorityContainer() {
  return <ScreenPlaceholder />;
}
