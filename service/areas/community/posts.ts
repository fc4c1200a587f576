/*
 * Holds the posts of each world and the members who like them. Both start from the samples and are
 * changed in place by other modules, so the lists and sets given out here are the live ones.
 */
import pick from 'lodash/pick';
import times from 'lodash/times';
import { chance } from '../../core/chance';
import { records, seedFlag, type World } from '../../core/World';
import { SAMPLE_MEMBER_ID, sampleMembers } from './members';
import { type Post, SAMPLE_POST_COUNT, samplePost, samplePosts } from './samplePosts';

/** The sample member has written so many. */
export const ownPosts = seedFlag('ownPosts', [0, 3, 25]);

/** The newest first. */
export const postsOf = records((world): Post[] => {
  // Tags and age come from the first samples, but text, pictures and products from beyond the
  // last: the first own post takes them from index 150. Ids from 7501 stay clear of the samples'
  // 7001 to 7150.
  const own = times(ownPosts.of(world), (index) => ({
    ...samplePost(index),
    // Nobody else has posted these.
    ...pick(samplePost(SAMPLE_POST_COUNT + index), 'content', 'photos', 'products'),
    id: 7501 + index,
    authorId: SAMPLE_MEMBER_ID,
  }));
  // Copies each sample, so that a reply or a feature mark set in one world does not reach the
  // shared samplePosts.
  return [...own, ...samplePosts.map((post) => ({ ...post }))];
});

export const postsBy = (world: World, id: string | number) =>
  postsOf(world).filter(({ authorId }) => authorId === Number(id));

export const findPost = (world: World, id: string | number | null | undefined) =>
  postsOf(world).find((post) => post.id === Number(id));

export const postsWearing = (world: World, productId: string) =>
  postsOf(world).filter(({ products }) =>
    products?.some(({ product }) => product?.id === productId),
  );

/**
 * Only sample posts start with likes; the sample member's own begin without.
 */
const likesOf = records(
  () => new Map(samplePosts.map(({ id }) => [id, new Set(sampleLikerIds(id))])),
);

function sampleLikerIds(postId: number) {
  // Squaring makes widely liked posts rarer: a chance of 0.5 becomes a threshold of 0.25, and 0.9
  // becomes 0.81. Each member likes the post if her own chance lies below it.
  const share = chance('liked', postId) ** 2;
  return sampleMembers.map(({ id }) => id).filter((id) => chance(postId, id) < share);
}

/** The ids of the members who like it, the earliest first. Changing the set changes the likes. */
export function likersOf(world: World, { id }: Post): Set<number> {
  const likers = likesOf(world).get(id) ?? new Set();
  // Stores a set that was just created, as otherwise the first like on a new post would be lost.
  likesOf(world).set(id, likers);
  return likers;
}
