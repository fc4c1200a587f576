/*
 * Puts the results screen together: a background, the pager with its progress bar, and the
 * favourites drawer with the button that opens it. useResultPager owns the scroll value, the page
 * at rest and the recorder, and the background, the bar and the looks all draw from that one
 * scroll value. What happens in a look comes back through lookEvents, which passes it to the
 * recorder, the closet button or the product panel. Whether the drawer is open is kept here, since
 * it moves the pager, hides it from screen readers and is handed to the looks.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useLightStatusBar } from '@/common/navigation/useLightStatusBar';
import { SafeAreaView } from '@/common/ui/edges/SafeAreaView';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { useLeaveQuestion } from '@/common/ui/layers/useLeaveQuestion';
import { fadeTo } from '@/common/ui/motion/fadeTo';
import { useBackKey } from '@/common/useBackKey';
import { clip } from '@/platform/views/clip';
import { rootStores } from '@/stores';
import { LookClosetDrawer } from '../favorites/LookClosetDrawer';
import { type LookEvents, LookPage } from '../looks/LookPage';
import { LookProductPanel } from '../looks/LookProductPanel';
import { StylingProductCard } from '../looks/StylingProductCard';
import { COLLECTION_HEIGHT, PAGE_WIDTH } from '../resultLayout';
import { getStretches, type ResultPage, ResultPageType } from '../resultPages';
import { LookClosetButton, type LookClosetHandle } from './LookClosetButton';
import { useSwipeGuide } from './RecommendedResultGuideView';
import { StylingBackground } from './StylingBackground';
import { StylingFinishedPage } from './StylingFinishedPage';
import { StylingProgressBar } from './StylingProgressBar';
import { useResultPager } from './useResultPager';

/**
 * Both count at the first render: initialIndex sets the starting offset, and the recorder keeps
 * the array of pages it was made with. Another set of results needs a new mount.
 */
interface Props {
  pages: readonly ResultPage[];
  initialIndex: number;
}

const DRAWER_MS = 200;

/** The stylist's garments and looks, page by page, over the drawer with her favourites. */
export const StylingResults = observer(({ pages, initialIndex }: Props) => {
  const navigation = useNavigation();
  const pager = useResultPager(pages, initialIndex);
  const { scrollX, currentIndex, nearIndex, recorder } = pager;
  const stretches = useMemo(() => getStretches(pages), [pages]);
  const closet = useRef<LookClosetHandle>(null);
  const [favoritesHidden, setFavoritesHidden] = useState(true);
  // Runs from 0 with the drawer closed to minus COLLECTION_HEIGHT with it open. The drawer gets
  // the same value as its offset, so the two move together.
  const [lift] = useState(() => new Animated.Value(0));
  const openDrawer = useCallback(() => setFavoritesHidden(false), []);
  const closeDrawer = useCallback(() => setFavoritesHidden(true), []);
  useEffect(
    () => fadeTo(lift, favoritesHidden ? 0 : -COLLECTION_HEIGHT, DRAWER_MS),
    [lift, favoritesHidden],
  );
  useLightStatusBar();
  // A look opens with its film.
  const [isPictured, setPictured] = useState(pages[initialIndex]?.type !== ResultPageType.SKU);
  // The swipe guide waits for this when the pager opens on a product, so that it does not come up
  // before the card has its picture.
  const notePicture = useCallback(() => setPictured(true), []);
  useSwipeGuide(isPictured);

  // Kept in state so that the looks get the same functions on each render. That is sound because
  // the recorder never changes and the closet button is looked up through its ref at the time of
  // the touch. The button is unmounted while the drawer is open, and collect is then skipped.
  const [lookEvents] = useState<LookEvents>({
    note: (flag) => recorder.note(flag),
    updateFavoriteStatus: (touch) => closet.current?.collect(touch),
    didSelectedProductItem(unit) {
      rootStores.panelStore.show(<LookProductPanel key={unit.id} unit={unit} />);
      recorder.note('view_details');
    },
  });

  // She is asked only while first_viewed is set and she has not come to rest on the last page.
  // From the closing page she leaves without a question.
  useLeaveQuestion(
    () =>
      !!rootStores.recommendServiceStore.recommendStylingService?.first_viewed &&
      currentIndex < pages.length - 1,
    (leave) => (
      <CustomAlertView
        title="退出搭配师选衣服务"
        message={'退出搭配师选衣服务将无法\n继续观看，你确认吗？'}
        cancel={{ title: '取消', type: 'highLight' }}
        other={[{ title: '确认', type: 'highLight', onClick: leave }]}
      />
    ),
  );
  // While the drawer is open, the back key closes it instead of leaving the screen.
  useBackKey(closeDrawer, !favoritesHidden);

  // Called only for the page at nearIndex and its two neighbours: with nearIndex 4 those are pages
  // 3, 4 and 5. The others remain as empty frames of full width, so the offsets of the pages do
  // not shift. The index of a product counts from 0, hence the 1 added for its card.
  function renderPage(page: ResultPage, index: number) {
    const isCurrent = index === currentIndex;
    switch (page.type) {
      case ResultPageType.SKU:
        return (
          <StylingProductCard data={page.data} number={page.index + 1} onPicture={notePicture} />
        );
      case ResultPageType.VKU:
        return (
          <LookPage
            {...lookEvents}
            data={page.data}
            number={page.number}
            index={index}
            isCurrent={isCurrent}
            favoritesHidden={favoritesHidden}
            scrollX={scrollX}
          />
        );
      default:
        return <StylingFinishedPage isCurrent={isCurrent} restart={pager.restart} />;
    }
  }

  // The background and the progress bar take the same place, so colours and rings change at the
  // same point of a swipe.
  const place = { stretches, scrollX, nearIndex };
  return (
    <View style={[styles.fill, clip]}>
      <StylingBackground pages={pages} {...place} />
      <Animated.View style={[styles.fill, { transform: [{ translateY: lift }] }]}>
        <SafeAreaView collapsable={false} aria-hidden={!favoritesHidden} style={styles.fill}>
          <StylingProgressBar {...place} onClose={navigation.goBack} />
          <Animated.ScrollView
            {...pager.scrollProps}
            testID="result-pager"
            horizontal
            pagingEnabled
            showsHorizontalScrollIndicator={false}
            style={styles.pager}
          >
            {pages.map((page, index) => (
              <View
                key={index}
                testID="result-page"
                collapsable={false}
                aria-hidden={index !== currentIndex}
                style={styles.page}
              >
                {Math.abs(index - nearIndex) <= 1 && renderPage(page, index)}
                <View style={styles.room} />
              </View>
            ))}
          </Animated.ScrollView>
        </SafeAreaView>
      </Animated.View>
      <LookClosetDrawer offset={lift} isOpen={!favoritesHidden} closeLookCloset={closeDrawer} />
      {favoritesHidden && <LookClosetButton ref={closet} onPress={openDrawer} />}
    </View>
  );
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // It turns by its own width, and the window may be wider.
  pager: { width: PAGE_WIDTH },
  page: {
    width: PAGE_WIDTH,
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
  },
  // A short phone needs it for the card.
  room: { height: 40, flexShrink: 1 },
});
