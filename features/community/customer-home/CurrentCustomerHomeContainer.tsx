import { observer } from 'mobx-react';
import { APP_EVENTS } from '@/common/APP_EVENTS';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useDeviceEvent } from '@/common/useDeviceEvent';
import { rootStores } from '@/stores';
import { BottomButton } from '../BottomButton';
import { CustomerHomeScreen } from './CustomerHomeScreen';
import { MyCustomerHomeHeader } from './header/MyCustomerHomeHeader';
import { useCustomerHome } from './useCustomerHome';

export default observer(function CurrentCustomerHomeContainer({
  navigation,
}: ScreenProps<'CurrentCustomerHome'>) {
  const home = useCustomerHome();
  const showsPosts = home.listType === 'CustomerPhotos';

  useDeviceEvent(APP_EVENTS.CurrentCustomerFollowChanged, home.loadStats);
  useDeviceEvent(APP_EVENTS.onSubmitCustomerPhotos, showsPosts ? home.refresh : home.loadStats);

  return (
    <CustomerHomeScreen
      home={home}
      title={rootStores.currentCustomerStore.nickname}
      header={<MyCustomerHomeHeader role={home.role} />}
    >
      {showsPosts && home.list.items.length > 0 && (
        <BottomButton title="去晒单" onPress={() => navigation.navigate('MyCustomerPhotos')} />
      )}
    </CustomerHomeScreen>
  );
});
