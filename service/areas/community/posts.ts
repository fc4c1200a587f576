import { chance } from '../../core/chance';
import { records, type World } from '../../core/World';
import { sampleMembers } from './members';
import { type Post, samplePosts } from './samplePosts';

/** The newest first. */
export const postsOf = records(() => samplePosts.map((post) => ({ ...post })));

export const findPost = (world: World, id: string | number | null | undefined) =>
  postsOf(world).find((post) => post.id === Number(id));

export const postsWearing = (world: World, productId: string) =>
  postsOf(world).filter(({ products }) =>
    products?.some(({ product }) => product?.id === productId),
  );

const likesOf = records(
  () => new Map(samplePosts.map(({ id }) => [id, new Set(sampleLikerIds(id))])),
);

function sampleLikerIds(postId: number) {
  const share = chance('liked', postId) ** 2;
  return sampleMembers.map(({ id }) => id).filter((id) => chance(postId, id) < share);
}

/** The ids of the members who like it, the earliest first. Changing the set changes the likes. */
export function likersOf(world: World, { id }: Post): Set<number> {
  const likers = likesOf(world).get(id) ?? new Set();
  likesOf(world).set(id, likers);
  return likers;
}
