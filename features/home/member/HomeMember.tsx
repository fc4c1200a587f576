/*
 * Puts together a member's home: the arc at the back, the feed, and the greeting header on top.
 * Sections, row shapes and row order are worked out here and handed to FeedList; useLaterHome adds
 * more sections, the footer and the floats once it has a value. A recall offer changes both the
 * row order and the offset at which the header turns white. That offset rests on feed.offerEnd,
 * which the offer card writes when it is laid out.
 */
import { observer } from 'mobx-react';
import { useCallback, useMemo, useState } from 'react';
import type { ViewToken } from 'react-native';
import { useEvent } from '@/common/events/useEvent';
import { colors } from '@/common/theme';
import { useInsets } from '@/common/ui/edges/useInsets';
import { Column } from '@/common/viewability/Column';
import { viewableItemsCustomerPhotos } from '@/common/viewability/viewabilityTracker';
import { rootStores } from '@/stores';
import { FeedList } from '../feed/FeedList';
import { useFeed } from '../feed/feedHooks';
import { type FeedRow, isPhotoRow } from '../feed/feedRows';
import type { FeedProps, Sections } from '../feed/Section';
import { HomeSpecialActivityBanner } from '../sections/banners/HomeSpecialActivityBanner';
import { useLaterHome } from '../tab/useLaterHome';
import { HomeArcHeader } from './HomeArcHeader';
import { HEADER } from './headerGeometry';
import { SubscriberHomeHeader } from './SubscriberHomeHeader';
import {
  type FirstMemberKey,
  HomeColumn,
  MEMBER_SHAPES,
  OFFER_ROW,
  RecallHomeColumn,
} from './sectionOrders';
import { ServicesRow, TopRow } from './topRows';

const FIRST_SCREEN: Sections<FirstMemberKey> = {
  TopCard: TopRow,
  SpecialActivity: HomeSpecialActivityBanner,
  Services: ServicesRow,
};

type ViewChange = Record<'viewableItems' | 'changed', ViewToken<FeedRow>[]>;

/**
 * Breaks changed rows up into single photos, both those that came into view and those that left
 * it. Rows of other kinds drop out. A row holds two columns, so the photo in column 1 of row 3
 * gets index 2 * 3 + 1 = 7.
 */
function reportPhotos(changed: ViewToken<FeedRow>[]) {
  const photos = changed.flatMap(({ item: row, isViewable }) =>
    isPhotoRow(row)
      ? row.items.map((item, column) => ({
          item,
          isViewable,
          key: String(item.id),
          index: 2 * row.index + column,
        }))
      : [],
  );
  if (photos.length > 0) viewableItemsCustomerPhotos(photos, Column.CustomerPhotoFeatured);
}

/** The feed of a member, be her membership running, paused or over. */
export const HomeMember = observer(({ navigation, route }: FeedProps) => {
  const feed = useFeed();
  const later = useLaterHome();
  const { top } = useInsets();
  const contentTop = top + HEADER.contentTop;
  // Later sections are spread last, so they win over a first one with the same key; until they are
  // there, nothing is added.
  const sections = useMemo(() => ({ ...FIRST_SCREEN, ...later?.memberSections }), [later]);
  // The top card's row starts below the status bar and the header: with an inset of 47 its top is
  // 47 + 72 = 119. The memo keeps the same object until the inset changes.
  const shapes = useMemo(
    () => ({ ...MEMBER_SHAPES, TopCard: { ...MEMBER_SHAPES.TopCard, top: contentTop } }),
    [contentTop],
  );
  const { recall } = rootStores.currentCustomerStore;
  const isShown = () => feed.places.placeOf(OFFER_ROW, HomeColumn, 'saved') === 'shown';
  const offer = recall && isShown() ? recall : null;
  // With an offer the header waits until the red block has passed: an end at 700 under an inset of
  // 47 gives 653. The lower bound of HEADER.stickyFrom holds when the block is very short or its
  // end is not yet that far down.
  const whiteFrom = offer ? Math.max(feed.offerEnd - top, HEADER.stickyFrom) : HEADER.stickyFrom;
  const [isAtPhotos, setIsAtPhotos] = useState(false);

  useEvent('planBought', feed.reload);
  useEvent('collectionRated', feed.reload);

  // React Native's lists don't accept a new onViewableItemsChanged while mounted, so the function
  // must stay the same. The empty dependency list is sound because it uses just a state setter and
  // a module function.
  const onViewChange = useCallback(({ viewableItems: [topmost], changed }: ViewChange) => {
    // With nothing in view there is no topmost row, and the answer is false.
    setIsAtPhotos(!!topmost?.key.startsWith('CustomerPhoto'));
    reportPhotos(changed);
  }, []);

  // Later siblings are drawn over earlier ones, so the arc must come first and the header last.
  return (
    <>
      <HomeArcHeader />
      <FeedList
        navigation={navigation}
        route={route}
        order={offer ? RecallHomeColumn : HomeColumn}
        sections={sections}
        shapes={shapes}
        photoRowName="CustomerPhoto"
        whiteFrom={whiteFrom}
        spinner={{ tintColor: colors.white, progressViewOffset: contentTop }}
        windowSize={5}
        onViewableItemsChanged={onViewChange}
        ListFooterComponent={later && <later.MemberFooter />}
      />
      {later && <later.MemberFloats navigation={navigation} isAtPhotos={isAtPhotos} />}
      <SubscriberHomeHeader navigation={navigation} offer={offer} whiteFrom={whiteFrom} />
    </>
  );
});
