/*
 * Shows her own home: the shared screen with her header and, while the posts tab has rows, a
 * button that leads to MyCustomerPhotos. It also listens for changes in follows and posts, and
 * renews the open tab when the change concerns it.
 */
import { observer } from 'mobx-react';
import { useEvent } from '@/common/events/useEvent';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { rootStores } from '@/stores';
import { BottomButton } from '../BottomButton';
import { CustomerHomeScreen } from './CustomerHomeScreen';
import { MyCustomerHomeHeader } from './header/MyCustomerHomeHeader';
import { useCustomerHome } from './useCustomerHome';

export default observer(function CurrentCustomerHomeContainer({
  navigation,
}: ScreenProps<'CurrentCustomerHome'>) {
  // Called without an id, where the home of another customer passes one.
  const home = useCustomerHome();
  const showsPosts = home.listType === 'CustomerPhotos';

  useEvent('followChanged', () => {
    if (home.listType !== 'FollowCustomerPhotos') return;
    // Far down in the posts she keeps her place. Without any, an answer on its way may be too old.
    if (home.list.items.length) home.list.renew();
    else home.list.startOver();
  });
  // On the other tabs the event does nothing.
  useEvent('postsChanged', () => showsPosts && home.refresh());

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
