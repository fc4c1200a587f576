/*
 * Chooses between the member's and the visitor's home and makes the `Feed` that goes with it. The
 * sections find that feed through the context, and `useHomeTab` gets the same object, so a reload
 * from the tab reaches the sections on screen.
 */
import { observer } from 'mobx-react';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { colors } from '@/common/theme';
import { clip } from '@/platform/views/clip';
import { rootStores } from '@/stores';
import { Feed } from '../feed/Feed';
import { FeedContext } from '../feed/feedHooks';
import { HomeMember } from '../member/HomeMember';
import { OFFER_ROW } from '../member/sectionOrders';
import { HomeNonMember } from '../non-member/HomeNonMember';
import { useHomeServices } from './useHomeServices';
import { useHomeTab } from './useHomeTab';

function HomeContainer({ navigation, route }: ScreenProps<'Home'>) {
  const { isSubscriber } = rootStores.currentCustomerStore;
  const Content = isSubscriber ? HomeMember : HomeNonMember;
  // Made anew only when `isSubscriber` changes. `isExpiredSubscriber` and `recall` are read at
  // that moment, so a later change of either doesn't replace the feed. Making one on each render
  // would hand the sections a new context value every time.
  const feed = useMemo(() => {
    if (!isSubscriber) return new Feed('last section');
    const { isExpiredSubscriber, recall } = rootStores.currentCustomerStore;
    // An offer would replace all that she sees.
    return new Feed('first section', isExpiredSubscriber && !recall ? OFFER_ROW : undefined);
  }, [isSubscriber]);

  useHomeServices(navigation, route);
  useHomeTab(navigation, feed);

  return (
    <View style={styles.screen}>
      <FeedContext value={feed}>
        <Content navigation={navigation} route={route} />
      </FeedContext>
    </View>
  );
}

export default observer(HomeContainer);

const styles = StyleSheet.create({
  screen: { flex: 1, ...clip, backgroundColor: colors.white },
});
