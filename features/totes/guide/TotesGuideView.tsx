/*
 * Shows the guide's pages in a horizontal pager with marks and a join button below. The page state
 * drives everything: the page it names plays while the guide is watched, and its clip's end starts
 * a timer that scrolls on and sets the next page. Swipes set the same state from the scroll
 * offset. Each change of page or of being watched cancels a pending timer.
 */
import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { PageMarks } from '@/common/ui/pictures/PageMarks';
import { Text } from '@/common/ui/text/Text';
import { appState } from '@/platform/device/appState';
import { useMomentumEnd } from '@/platform/gestures/useMomentumEnd';
import { useMousePaging } from '@/platform/gestures/useMousePaging';
import { rootStores } from '@/stores';
import { GuideVideoPage } from './GuideVideoPage';
import { guidePages } from './guidePages';

const ADVANCE_AFTER_MS = 3000;

/** Four short clips on what a membership is. They follow each other by themselves, once. */
export const TotesGuideView = observer(({ joinMember }: { joinMember(): void }) => {
  const pages = guidePages(rootStores.copyWritingStore.non_subscriber_tote_page);
  const lastPage = pages.length - 1;
  const { width } = useWindowDimensions();
  const pager = useRef<ScrollView>(null);
  const [page, setPage] = useState(0);
  const [isActive, setIsActive] = useState(true);
  // The hook stands first so that it runs on every render; behind isActive it would be skipped
  // while the app is inactive, which breaks React's rule on hook order.
  const isWatched = useIsFocused() && isActive;
  // A ref, since nothing drawn depends on it. Once set it stays set, so swiping back to an earlier
  // page doesn't start the tour again.
  const isFinished = useRef(false);
  const advanceTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const cancelAdvance = () => clearTimeout(advanceTimer.current);

  useEffect(() => appState.listen((status) => setIsActive(status === 'active')), []);
  // A swipe, or leaving, ends the wait.
  useEffect(() => cancelAdvance, [page, isWatched]);
  useMousePaging(pager, cancelAdvance);

  // The timer closes over the page and width of the render that set it. A page change cancels it,
  // so it can't move on from a page she has already left. Cancelling first leaves at most one
  // timer running.
  function advanceSoon() {
    if (isFinished.current) return;
    cancelAdvance();
    advanceTimer.current = setTimeout(() => {
      // With four pages lastPage is 3: from page 2 the next is 3 and the tour is finished. On page
      // 3 itself the minimum keeps it at 3 instead of running past the end.
      const next = Math.min(page + 1, lastPage);
      isFinished.current = next === lastPage;
      pager.current?.scrollTo({ x: next * width, animated: true });
      setPage(next);
    }, ADVANCE_AFTER_MS);
  }

  const followSwipes = useMomentumEnd(({ nativeEvent }) => {
    // Rounding absorbs offsets that stop slightly off a page: at a width of 375, 749.6 gives page
    // 2. Scrolls that end while the guide isn't watched are ignored.
    if (isWatched) setPage(Math.round(nativeEvent.contentOffset.x / width));
  });

  return (
    <View style={styles.guide}>
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        style={styles.pager}
        {...followSwipes}
      >
        {pages.map((content, index) => (
          <GuideVideoPage
            key={index}
            {...content}
            width={width}
            isCurrent={index === page}
            isPlaying={index === page && isWatched}
            onEnd={advanceSoon}
          />
        ))}
      </ScrollView>
      <PageMarks
        count={pages.length}
        current={page}
        height={8}
        color="rgba(0, 0, 0, 0.2)"
        activeColor="rgba(0, 0, 0, 0.5)"
        style={styles.marks}
      />
      <Button isBold title="加入会员" style={styles.button} onPress={joinMember} />
      <Text style={styles.note}>首个衣箱寄出后，开始计算会员期</Text>
    </View>
  );
});

const styles = StyleSheet.create({
  guide: { flex: 1, justifyContent: 'center', paddingBottom: 16 },
  pager: { flexGrow: 0 },
  marks: { position: 'relative', bottom: 0, marginTop: 16, marginBottom: 32 },
  button: { alignSelf: 'center', width: 240 },
  note: { marginTop: 12, fontSize: fontSize.small, textAlign: 'center', color: colors.textFaint },
});
