/*
 * Supplies the photo end of a member's home: the section that loads the photos, the footer below
 * them and the floats over the feed. MemberPhotos hands its list to the feed through useFeedPhotos
 * and itself draws just the heading part. The footer reads from the same feed whether more is to
 * come. The floats load their banner on their own.
 */
import { when } from 'mobx';
import { observer } from 'mobx-react';
import { memo, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useEvent } from '@/common/events/useEvent';
import { loadPostCounts } from '@/common/loaders/loadPostCounts';
import { AllLoadedFooter } from '@/common/products/list/AllLoadedFooter';
import { useRenewal } from '@/common/requests/useRenewal';
import { HomeCustomerPhotoSection } from '@/features/community/kit/feed/HomeCustomerPhotoSection';
import { usePhotoFeed } from '@/features/community/kit/feed/usePhotoFeed';
import { SubscriberHomeFloatHover } from '@/features/community/kit/floats/SubscriberHomeFloatHover';
import type { Banner } from '@/stores/records';
import {
  useFeed,
  useFeedPhotos,
  useFirstAnswer,
  useOnReload,
  useSectionLoad,
} from '../feed/feedHooks';
import type { FeedProps } from '../feed/Section';
import { queryBannersAt } from '../sections/banners/queryBanners';

type Props = Pick<FeedProps, 'navigation'>;

/** Loads the photos in which a member's feed ends, and draws what stands above them. */
export const MemberPhotos = observer(({ navigation }: Props) => {
  const { list, topics } = usePhotoFeed();
  const settle = useFirstAnswer();
  // Reports the first outcome once the list stops asking: true unless it is failing. when returns
  // its disposer, which the effect passes on, so the wait ends if the section goes away first.
  useEffect(
    () =>
      when(
        () => list.status !== 'asking',
        () => settle(list.status !== 'failing'),
      ),
    [list, settle],
  );
  useFeedPhotos(list);
  // Post counts are loaded apart from the photos, so they need their own hooks for a reload and a
  // renewal.
  useOnReload(loadPostCounts);
  useRenewal(loadPostCounts);

  // Without photos there is nothing to head, so the section stays away; the hooks above have to
  // run all the same, as they do the loading.
  if (list.items.length === 0) return null;
  return <HomeCustomerPhotoSection navigation={navigation} topics={topics} />;
});

export const MemberFooter = observer(() => (
  <AllLoadedFooter isMore={useFeed().isMore} style={styles.footer} />
));

/**
 * isAtPhotos comes from HomeMember and is passed on with the navigation.
 */
export const MemberFloats = memo((props: Props & { isAtPhotos: boolean }) => {
  const [banners, setBanners] = useState<readonly Banner[]>([]);
  // A delivered tote or a change of posts can call for another banner, so both events below load
  // again.
  const load = useSectionLoad(() => queryBannersAt('subscriber_home_float_hover'), setBanners);
  useEvent('toteDelivered', load);
  useEvent('postsChanged', load);

  // The first banner is used; with an empty answer it is undefined.
  return <SubscriberHomeFloatHover {...props} banner={banners[0]} />;
});

const styles = StyleSheet.create({
  footer: { marginBottom: 70 },
});
