/*
 * Lists members' outfit posts page by page, with a button below that leads to joining. A card
 * opens the post's own screen and hands the loaded post along with its id. Each page is also
 * recorded, so that like and follow buttons elsewhere agree with it. While the list has no items,
 * its place is taken by the state of the request, with a placeholder card for waiting.
 */
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { PagedFlatList } from '@/common/paging/PagedFlatList';
import { whileFull } from '@/common/paging/pagingRules';
import { usePagedList } from '@/common/paging/usePagedList';
import { AllLoadedFooter } from '@/common/products/list/AllLoadedFooter';
import { ask } from '@/common/requests/ask';
import { requireSignIn } from '@/common/requireSignIn';
import { colors } from '@/common/theme';
import { Awaited } from '@/common/ui/layers/Awaited';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { getCurrentItemKey } from '@/common/viewability/viewabilityTracker';
import { device } from '@/platform/device/device';
import { rootStores } from '@/stores';
import { BottomButton } from '../BottomButton';
import { recordPosts } from '../kit/recordPosts';
import type { DressingPost } from './dressing/getMemberBadge';
import { MemberDressingCard, WaitingDressingCard } from './dressing/MemberDressingCard';

/**
 * Goes out with each request; perPage also serves as the measure of a full page in hasMore, so the
 * two can't drift apart.
 */
const FEED = { perPage: 5, position: 'non_subscriber_home_page' } as const;

/** Shows somebody who isn't a member what members wear. */
export default observer(function MemberDressingListContainer({
  navigation,
}: ScreenProps<'MemberDressingList'>) {
  const list = usePagedList<readonly DressingPost[], DressingPost>({
    async request(page) {
      const data = await ask(SERVICE_TYPES.memberDressing.QUERY_MEMBER_DRESSING, { page, ...FEED });
      // An empty page changes nothing: it is asked for again at the next end of the list.
      return data.customer_photos_v2?.length ? data.customer_photos_v2 : null;
    },
    itemsOf: (posts) => posts,
    hasMore: whileFull(FEED.perPage),
    // Wrapped so that only the posts are handed on: recordPosts takes a second list, which by
    // default is the first.
    onAnswer: (posts) => recordPosts(posts),
  });

  function join() {
    const customer = rootStores.currentCustomerStore;
    // Reads isSubscriber when it is called, not when the button is tapped, because signing in can
    // turn out to be a member's. She then goes to the home screen instead of being asked to join.
    const leaveIfMember = () => customer.isSubscriber && navigation.navigate('Home');
    // Somebody already signed in goes straight on to joining; otherwise the sign-in gets the
    // callback above.
    if (requireSignIn(leaveIfMember)) navigation.navigate('JoinMember');
  }

  // The footer appears only with items, so it never stands under the waiting card. Three cards are
  // drawn at first, and a window of 5 keeps about two screens of cards on either side of the
  // visible one; clipped cards are detached on Android only.
  return (
    <TitledScreen title="会员晒穿搭">
      <PagedFlatList
        testID="dressing-list"
        style={styles.list}
        data={list.items}
        keyExtractor={({ id }, index) => getCurrentItemKey(id, index)}
        renderItem={({ item, index }) => (
          <MemberDressingCard
            post={item}
            isFirst={index === 0}
            onPress={() => navigation.push('ProductCustomerPhoto', { data: item, id: item.id })}
          />
        )}
        onEndReached={list.loadMore}
        ListEmptyComponent={<Awaited answer={list} waiting={<WaitingDressingCard />} />}
        ListFooterComponent={list.items.length ? <AllLoadedFooter isMore={list.isMore} /> : null}
        initialNumToRender={3}
        windowSize={5}
        removeClippedSubviews={device.os === 'android'}
      />
      <BottomButton title="会员免费穿" onPress={join} />
    </TitledScreen>
  );
});

const styles = StyleSheet.create({ list: { backgroundColor: colors.wash } });
