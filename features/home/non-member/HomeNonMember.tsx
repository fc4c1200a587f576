/*
 * Builds the home feed for those without a membership, from a few sections at hand and the rest
 * that come with useLaterHome. The header follows the carousel's sideways offset, and a title bar
 * fades in as the feed scrolls down. Beside this, one SectionViews object gathers what was seen
 * and clicked, and is told when the screen gains or loses focus and when the app goes to the
 * background.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react';
import { useEffect, useMemo, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useInsets } from '@/common/ui/edges/useInsets';
import { NavigationBar } from '@/common/ui/NavigationBar';
import { scaleSize } from '@/common/ui/scaleSize';
import { appState } from '@/platform/device/appState';
import { rootStores } from '@/stores';
import { FeedList } from '../feed/FeedList';
import { useScrollEffect } from '../feed/feedHooks';
import type { FeedProps, Sections } from '../feed/Section';
import { HomeNewArrivalSection } from '../sections/catalogue/HomeNewArrivalSection';
import { useLaterHome } from '../tab/useLaterHome';
import { NonMemberHomeHeader } from './NonMemberHomeHeader';
import { CarouselOffset, NonMemberHomeTopBanner } from './NonMemberHomeTopBanner';
import { NonMemberNoviceGuide } from './NonMemberNoviceGuide';
import { PHOTOS, SectionViews } from './SectionViews';
import { type FirstNonMemberKey, getSectionOrder, NON_MEMBER_SHAPES } from './sectionOrders';

const FIRST_SCREEN: Sections<FirstNonMemberKey> = {
  TopBanner: NonMemberHomeTopBanner,
  NoviceGuide: NonMemberNoviceGuide,
  NewArrival: HomeNewArrivalSection,
};

const BAR_HEIGHT = 44;
/**
 * 563 / 2 is 281.5 before scaling. The bar's opacity and the list's whiteFrom both use it, so the
 * two changes end at the same scroll offset.
 */
const BAR_SHOWN_FROM = scaleSize(563 / 2);

/**
 * Kept outside the component because React Native's lists don't accept a config that changes
 * between renders. A row counts once it has been wholly visible for 1.5 seconds, and not before
 * she has touched or scrolled the list.
 */
const VIEWABILITY = {
  itemVisiblePercentThreshold: 100,
  minimumViewTime: 1500,
  waitForInteraction: true,
};

function useSectionViews() {
  const navigation = useNavigation();
  // Made once by the lazy initialiser. A new object at each render would lose what was gathered
  // and give the list new handlers.
  const [views] = useState(() => new SectionViews());

  useEffect(() => {
    // Each call returns the function that ends its own listening, and the cleanup runs all three.
    // Only 'background' sends the views, not the brief 'inactive' of iOS.
    const stops = [
      navigation.addListener('focus', () => views.onFocusChange(true)),
      navigation.addListener('blur', () => views.onFocusChange(false)),
      appState.listen((status) => status === 'background' && views.sendAll()),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, [navigation, views]);

  return views;
}

/** The feed that shows a visitor, or a customer without a membership, what the service is. */
export const HomeNonMember = observer(({ navigation, route }: FeedProps) => {
  // Empty until the later part has loaded; the footer and the floating view are left out until
  // then.
  const later = useLaterHome();
  const views = useSectionViews();
  const { top } = useInsets();
  // Keeps the same object until the later part arrives, so other redraws don't hand the list new
  // sections. On an equal key the later section would win.
  const sections = useMemo(() => ({ ...FIRST_SCREEN, ...later?.nonMemberSections }), [later]);
  // One value for both sides: the feed gets it through CarouselOffset and the header as a prop.
  const [scrollX] = useState(() => new Animated.Value(0));
  const opacity = useScrollEffect([0, 1], [0, BAR_SHOWN_FROM]);
  // An inset of 47 gives 47 + 44 = 91. The list's margin, the bar and the footer share this number
  // and must stay equal.
  const height = top + BAR_HEIGHT;

  return (
    <CarouselOffset value={scrollX}>
      <NonMemberHomeHeader scrollX={scrollX} />
      <FeedList
        navigation={navigation}
        route={route}
        onClick={views.onClick}
        order={getSectionOrder(rootStores.appStore.directionalPush)}
        sections={sections}
        shapes={NON_MEMBER_SHAPES}
        stickyKey="Bottom"
        photoRowName={PHOTOS}
        whiteFrom={BAR_SHOWN_FROM}
        windowSize={3}
        viewabilityConfig={VIEWABILITY}
        onViewableItemsChanged={views.onViewChange}
        ListFooterComponent={later && <later.NonMemberHomeFooter barHeight={height} />}
        style={{ marginTop: height }}
      />
      <NavigationBar
        isAnimated
        title="米沃衣箱"
        pointerEvents="none"
        style={[styles.bar, { height, paddingTop: top, opacity }]}
      />
      {later && <later.NonMemberHomeFloatHover navigation={navigation} />}
    </CarouselOffset>
  );
});

/**
 * Out of the flow and drawn after the list, so it lies on top. It lets touches through, since it
 * is there even while fully transparent.
 */
const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0 },
});
