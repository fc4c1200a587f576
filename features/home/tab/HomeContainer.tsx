import { ScreenPlaceholder } from '../../../common/placeholder/ScreenPlaceholder';
import { UnlinkedRouteList } from '../../../common/placeholder/UnlinkedRouteList';

export default function HomeContainer() {
  return (
    <ScreenPlaceholder>
      <UnlinkedRouteList />
    </ScreenPlaceholder>
  );
}
