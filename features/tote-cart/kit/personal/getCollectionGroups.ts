import compact from 'lodash/compact';
import sortBy from 'lodash/sortBy';
import uniqBy from 'lodash/uniqBy';
import type { QUERY_PROTRAIT_CLOSET } from '@/api/groups/me';
import type { Answer, Maybe } from '@/stores/records';

export type PortraitCloset = Answer<typeof QUERY_PROTRAIT_CLOSET, 'portrait_closet_v1'>;

export interface ClosetCollection {
  id: string | null;
  title?: Maybe<string>;
  sub_title?: Maybe<string>;
  portrait_photo_url?: Maybe<string>;
}

interface Group {
  key?: Maybe<string>;
  display_name?: Maybe<string>;
  sub_display_name?: Maybe<string>;
  collections?: Maybe<readonly ClosetCollection[]>;
}

interface Source {
  dress_code_collection?: Maybe<Group>;
  style_collection_list?: Maybe<readonly Group[]>;
  must_have_collection_list?: Maybe<readonly ClosetCollection[]>;
}

/**
 * Each collection once: in the group where it stands earliest, and at a tie in the earlier group.
 * Groups with the same key become one, and one that is left empty goes.
 */
export function getCollectionGroups(closet: Source) {
  const groups = compact<Group>([
    closet.dress_code_collection,
    ...(closet.style_collection_list ?? []),
    { display_name: '必备单品', collections: closet.must_have_collection_list },
  ]);
  const places = groups.flatMap(({ key, collections }) =>
    (collections ?? []).map((collection, place) => ({ key, collection, place })),
  );
  const kept = uniqBy(sortBy(places, 'place'), ({ collection }) => collection.id);

  return uniqBy(groups, 'key')
    .map((group) => ({
      ...group,
      collections: kept.filter(({ key }) => key === group.key).map(({ collection }) => collection),
    }))
    .filter(({ collections }) => collections.length > 0);
}
