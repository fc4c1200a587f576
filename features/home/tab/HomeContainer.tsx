import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';
import { UnlinkedRouteList } from '@/common/placeholder/UnlinkedRouteList';
import { useHomeServices } from './useHomeServices';

export default function HomeContainer({ navigation, route }: ScreenProps<'Home'>) {
  useHomeServices(navigation, route);

  return (
    <ScreenPlaceholder>
      <UnlinkedRouteList />
    </ScreenPlaceholder>
  );
}
