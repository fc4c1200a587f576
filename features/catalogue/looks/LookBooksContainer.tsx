/*
 * Shows a look theme as a sectioned list, in which every sub-theme has a banner as header, its
 * looks as items and, if it has many, a button as footer. The answer and the list of opened
 * sections go through getLookSections on each render, so a tap on the button has just to change
 * that state. Until a theme with looks is found there are no sections, and the list's empty
 * component tells how the request stands. The scroll position also drives the fading of the
 * navigation bar.
 */
import type { ResultOf } from 'gql.tada';
import xor from 'lodash/xor';
import { useRef, useState } from 'react';
import {
  Animated,
  type SectionList,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewToken,
} from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_LOOKTHEME } from '@/api/groups/lookbook';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useListScroll } from '@/common/paging/useListScroll';
import { FadingNavigationBar } from '@/common/products/banner/FadingNavigationBar';
import type { Look } from '@/common/products/looks/Look';
import { colors } from '@/common/theme';
import { Awaited } from '@/common/ui/layers/Awaited';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import { Column } from '@/common/viewability/Column';
import { viewableItemsLookBooks } from '@/common/viewability/viewabilityTracker';
import { device } from '@/platform/device/device';
import { getLookSections, LOOKS_WHILE_CLOSED, type LookSection } from './getLookSections';
import { LookThemeCard } from './LookThemeCard';
import { MoreLooksButton } from './MoreLooksButton';
import { SubThemeBanner, USUAL_BANNER_HEIGHT } from './SubThemeBanner';
import { useLookActions } from './useLookActions';

/** A theme without looks has nothing to show either. */
const readTheme = ({ look_theme: theme }: ResultOf<typeof QUERY_LOOKTHEME>) =>
  theme?.look_sub_themes?.some(({ looks }) => looks?.length) ? theme : null;

/**
 * Stands outside the component to remain the same function between renders, since React Native's
 * lists refuse a changed onViewableItemsChanged.
 */
const reportLooks = ({ changed }: { changed: ViewToken[] }) => viewableItemsLookBooks(changed);

/** A look theme: its sub-themes one after another, each with a banner and its looks. */
export default function LookBooksContainer({ navigation, route }: ScreenProps<'LookBooks'>) {
  const answer = useNeededAnswer(SERVICE_TYPES.lookbook.QUERY_LOOKTHEME, readTheme, {
    id: route.params.id ?? '',
  });
  const theme = answer.found;
  const actions = useLookActions(navigation, route.params, Column.Lookbook);
  // Places of the unfolded sub-themes in the theme, not their ids.
  const [opened, setOpened] = useState<number[]>([]);
  const list = useRef<SectionList<Look, LookSection>>(null);
  const scroll = useListScroll();
  // At a window width of 400 this is 600, so the bar fades in between 450 and 600. It goes by the
  // usual shape even where the service gives a banner another one.
  const bannerHeight = USUAL_BANNER_HEIGHT * useWindowDimensions().width;

  function toggle({ sectionIndex, footerStatus }: LookSection) {
    // Adds the place if it is absent and takes it out if it is there: tapping section 2 turns [0,
    // 2] into [0], tapping section 1 gives [0, 2, 1].
    setOpened(xor(opened, [sectionIndex]));
    // The section is the one drawn when she tapped, so OPENED here means that this tap folds it.
    // Unfolding adds looks below those in view and needs no scrolling.
    if (footerStatus !== 'OPENED') return;
    // The list counts the banner as item 0, so this is the last look that stays.
    const itemIndex = LOOKS_WHILE_CLOSED;
    // Folding ten looks to three removes seven from above the button, and an unchanged offset
    // could leave her far down in a later section.
    list.current?.scrollToLocation({ sectionIndex, itemIndex, viewPosition: 0.5, animated: false });
  }

  return (
    <View style={styles.screen}>
      <Animated.SectionList<Look, LookSection>
        ref={list}
        testID="look-list"
        sections={getLookSections(theme?.look_sub_themes, opened)}
        keyExtractor={({ id }) => String(id)}
        renderSectionHeader={({ section }) => <SubThemeBanner section={section} />}
        renderItem={({ item, index }) => (
          <LookThemeCard look={item} index={index} actions={actions} />
        )}
        renderSectionFooter={({ section }) =>
          section.footerStatus === 'NO_FOOTER' ? null : (
            <MoreLooksButton
              isOpened={section.footerStatus === 'OPENED'}
              onPress={() => toggle(section)}
            />
          )
        }
        ListEmptyComponent={
          <Awaited answer={answer} gone="这组搭配已经不在了" style={styles.awaited} />
        }
        stickySectionHeadersEnabled={false}
        onViewableItemsChanged={reportLooks}
        onScroll={scroll.binding.onScroll}
        scrollEventThrottle={16}
        initialNumToRender={3}
        removeClippedSubviews={device.os === 'android'}
        contentContainerStyle={styles.content}
      />
      <FadingNavigationBar
        title={theme?.name}
        scrollY={scroll.value}
        fadeBetween={[0.75 * bannerHeight, bannerHeight]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { paddingBottom: 60 },
  awaited: { marginTop: 110 },
});
