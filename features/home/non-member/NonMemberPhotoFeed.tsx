/*
 * Feeds the community photos to the end of the home and draws only the tag bar itself:
 * useFeedPhotos hands the list over to the feed. The post counts are loaded again on a reload and
 * on a renewal.
 */
import { memo, useRef, useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import { loadPostCounts } from '@/common/loaders/loadPostCounts';
import { ask } from '@/common/requests/ask';
import { useRenewal } from '@/common/requests/useRenewal';
import { HomeCommonTitle } from '@/common/ui/text/HomeCommonTitle';
import { usePhotoFeed } from '@/features/community/kit/feed/usePhotoFeed';
import { useFeedPhotos, useOnReload, useSectionLoad } from '../feed/feedHooks';
import { type PhotoTag, PhotoTagBar } from './PhotoTagBar';

const FEATURED = { id: '-1', name: '精选' };
const FIXED_TAGS = [FEATURED, { id: '-2', name: '官方搭配师' }];

export const CommunityTitle = memo(() => <HomeCommonTitle title="会员穿搭社区" />);

/** Loads the photos in which the feed ends, and draws the tags that filter them. */
export const NonMemberPhotoFeed = memo(() => {
  const [tags, setTags] = useState<readonly PhotoTag[]>([]);
  const [selectedId, setSelectedId] = useState(FEATURED.id);
  // A tapped tag is asked for before the redraw.
  const askedId = useRef(selectedId);
  // Passed as a function, so that a request reads the tag at the time it is made and not the one
  // of the last render.
  const { list } = usePhotoFeed(() => askedId.current);

  useFeedPhotos(list);
  useOnReload(loadPostCounts);
  useRenewal(loadPostCounts);
  useSectionLoad(
    () => ask(SERVICE_TYPES.customerPhotos.PHOTO_TAGS, {}),
    (data) => setTags(data.photo_tags ?? []),
  );

  // The ref must be set before startOver, which may ask for photos at once. Emptying the items
  // first keeps the photos of the former tag from staying under the new one. A tag without an id
  // counts as FEATURED.
  function select({ id }: PhotoTag) {
    askedId.current = id ?? FEATURED.id;
    setSelectedId(askedId.current);
    list.pages.items = [];
    list.startOver();
  }

  return (
    <PhotoTagBar photoTags={[...FIXED_TAGS, ...tags]} selectedId={selectedId} onPress={select} />
  );
});
