/*
 * Draws a customer's home as one list: the header, a tab bar that sticks to the top, and the rows
 * of the open tab. The entries array decides what stands under the header, with strings for the
 * fixed pieces and objects for the rows, and renderEntry turns each into its view. Scrolling
 * drives the opacity of the title and the button in the navigation bar. Tabs, rows, paging and
 * refreshing come from the home object, and the screen itself keeps only layout and scroll state.
 */
import { useNavigation } from '@react-navigation/native';
import clamp from 'lodash/clamp';
import { observer } from 'mobx-react';
import { type PropsWithChildren, type ReactElement, type ReactNode, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { PagedFlatList } from '@/common/paging/PagedFlatList';
import { AllLoadedFooter } from '@/common/products/list/AllLoadedFooter';
import { colors } from '@/common/theme';
import { Awaited } from '@/common/ui/layers/Awaited';
import { Spinner } from '@/common/ui/motion/Spinner';
import { BarButtonItem, NavigationBar, SafeAreaView } from '@/common/ui/NavigationBar';
import { ReleaseWhenBuried } from '@/common/ui/pictures/ReleaseWhenBuried';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import { AnimatedListTabBar } from './AnimatedListTabBar';
import { RecommendCustomers } from './follow/RecommendCustomers';
import type { HomeRow } from './homePages';
import { EmptyTab } from './rows/EmptyTab';
import { HomeRowView } from './rows/HomeRowView';
import type { CustomerHome } from './useCustomerHome';

type Props = PropsWithChildren<{
  home: CustomerHome;
  header: ReactElement;
  /** The rest waits, as the header would push it down. */
  isAwaited?: boolean;
  /** These two fade in as the header scrolls away. */
  title: Maybe<string>;
  barItem?: ReactNode;
}>;

/**
 * A string serves as its own key in the list, so each may stand there only once. A row's key is
 * its type with its index.
 */
type Entry = HomeRow | 'awaited' | 'tabs' | 'recommended' | 'empty';

/**
 * Scroll offsets: the opacity is 0 up to 140, 0.5 at 220 and 1 from 300 on.
 */
const FADE = { from: 140, to: 300 };
/** The header is the list's child 0. */
const TAB_BAR = [1];

/** The design that both homes share. Its children stand under the list. */
export const CustomerHomeScreen = observer(({ home, header, ...props }: Props) => {
  const { isAwaited, title, barItem, children } = props;
  const { list, listType, isMe } = home;
  const navigation = useNavigation();
  // Takes the first height above 0 and then keeps it, whatever later layouts say.
  const [listHeight, setListHeight] = useState(0);
  // Kept beside the opacity because an Animated.Value causes no render, and the style that blocks
  // taps needs one.
  const [isBarShown, setIsBarShown] = useState(false);
  const [opacity] = useState(() => new Animated.Value(0));
  // While the screen is awaited, rows that have already loaded are held back, and the footer with
  // them.
  const hasRows = list.items.length > 0 && !isAwaited;
  // 'tabs' has to come first: after the header it is child 1, the one that TAB_BAR makes sticky.
  // 'recommended' is in the list on each tab, even where it draws nothing, so the rows start at
  // index 2 throughout.
  const entries: Entry[] = isAwaited
    ? ['awaited']
    : ['tabs', 'recommended', ...(hasRows ? list.items : ['empty' as const])];

  function renderEntry({ item }: { item: Entry }) {
    switch (item) {
      case 'awaited':
        return <Spinner style={styles.spinner} />;
      case 'tabs':
        return (
          <AnimatedListTabBar tabs={home.tabs} current={listType} onPress={home.setListType} />
        );
      case 'recommended':
        return listType === 'FollowCustomerPhotos' ? <RecommendCustomers /> : null;
      case 'empty':
        // A list 700 high gives 640. Before the first layout the height is 0, and the limit turns
        // -60 into 0.
        return (
          // So high that the tab bar stays where it is while a tab loads.
          <View style={{ minHeight: Math.max(0, listHeight - 60) }}>
            <WaitingOrEmpty home={home} />
          </View>
        );
      // The cases above take all the strings, so what arrives here is a row.
      default:
        return <HomeRowView row={item} isMe={isMe} />;
    }
  }

  return (
    <SafeAreaView style={styles.screen}>
      <NavigationBar
        hasBottomLine={false}
        leftBarButtonItem={<BarButtonItem buttonType="back" onPress={navigation.goBack} />}
        titleView={
          <Animated.View style={{ opacity }}>
            <Text numberOfLines={1} style={styles.title}>
              {title}
            </Text>
          </Animated.View>
        }
        rightBarButtonItem={
          // An unseen button must take no tap.
          <Animated.View style={[styles.barItem, { opacity }, !isBarShown && styles.untouched]}>
            {barItem}
          </Animated.View>
        }
      />
      <ReleaseWhenBuried>
        <PagedFlatList
          testID="customer-home"
          data={entries}
          keyExtractor={(item, index) => (typeof item === 'string' ? item : item.type + index)}
          renderItem={renderEntry}
          ListHeaderComponent={header}
          stickyHeaderIndices={TAB_BAR}
          ListFooterComponent={
            hasRows ? (
              <AllLoadedFooter
                isMore={list.isMore}
                style={listType === 'PerfectClosets' && styles.grey}
              />
            ) : null
          }
          refreshing={home.refreshing}
          onRefresh={home.refresh}
          onEndReached={list.loadMore}
          onLayout={({ nativeEvent: { layout } }) => setListHeight(listHeight || layout.height)}
          onScroll={({ nativeEvent: { contentOffset } }) => {
            // Offsets outside the range need the clamp: 60 would give (60 - 140) / 160 = -0.5, and
            // becomes 0.
            opacity.setValue(clamp((contentOffset.y - FADE.from) / (FADE.to - FADE.from), 0, 1));
            // Runs on each scroll event, but React skips the render while the answer stays the
            // same, so only crossing 140 costs one. At exactly 140 the button is still unseen and
            // still takes no tap.
            setIsBarShown(contentOffset.y > FADE.from);
          }}
          scrollEventThrottle={16}
          initialNumToRender={5}
          windowSize={7}
          // Android loses a sticky header that it has clipped.
          removeClippedSubviews={false}
          showsVerticalScrollIndicator={false}
        />
      </ReleaseWhenBuried>
      {children}
    </SafeAreaView>
  );
});

/**
 * An empty list isn't final while more may come or no tab is chosen, so until then the state of
 * the answer is shown instead. It is an observer of its own because the list calls renderEntry,
 * and what is read there isn't tracked by the screen's observer.
 */
const WaitingOrEmpty = observer(({ home }: { home: CustomerHome }) =>
  home.list.isMore || !home.listType ? (
    <Awaited answer={home.answer} waiting={<Spinner style={styles.spinner} />} />
  ) : (
    <EmptyTab
      type={home.listType}
      isMe={home.isMe}
      hasFollow={!!rootStores.currentCustomerStore.following_count}
    />
  ),
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  title: {
    marginHorizontal: 32,
    fontSize: 17,
    fontWeight: '700',
    textAlign: 'center',
    color: colors.text,
  },
  barItem: { position: 'absolute', right: 16 },
  untouched: { pointerEvents: 'none' },
  spinner: { alignSelf: 'center', marginTop: 80 },
  grey: { backgroundColor: colors.wash },
});
