/*
 * Keeps who follows whom as one list per world, filled with sample follows and then changed in
 * place. The readers filter that list by follower, by followed member or by state, so a change
 * through setFollow shows in all of them.
 */
import { chance } from '../../core/chance';
import { records, seedFlag, type World } from '../../core/World';
import { SAMPLE_MEMBER_ID, sampleMembers } from './members';

/** One that was given up stays in the list. */
export interface Follow {
  followerId: number;
  followedId: number;
  state: 'active' | 'disabled';
}

type Id = string | number | undefined;

/** Whom the sample member follows. */
export const followSeed = seedFlag('follows', ['some', 'nobody', 'many']);

const STAR_ID = 2015;

const follow = (followerId: number, followedId: number, isActive = true): Follow => ({
  followerId,
  followedId,
  state: isActive ? 'active' : 'disabled',
});

/** The latest first. */
const allFollows = records((world): Follow[] => {
  // Leaves out the last sample member, who neither follows nor is followed at the start.
  const ids = sampleMembers.slice(0, -1).map(({ id }) => id);
  // Follows everybody but herself, though ids divisible by 7 are already given up: 2002 is
  // disabled, 2003 active.
  const many = (followerId: number) =>
    ids.filter((id) => id !== followerId).map((id) => follow(followerId, id, id % 7 !== 0));
  const some = (followerId: number) =>
    ids
      .filter((id) => id !== followerId && chance('follows', followerId, id) < 0.2)
      .map((id) => follow(followerId, id));
  const hers = {
    nobody: [],
    some: ids.slice(3, 8).map((id) => follow(SAMPLE_MEMBER_ID, id)),
    many: many(SAMPLE_MEMBER_ID),
  };

  return [
    ...hers[followSeed.of(world)],
    ...ids.slice(0, 12).map((id) => follow(id, SAMPLE_MEMBER_ID)),
    ...ids.flatMap((id) => (id === STAR_ID ? many(id) : some(id))),
  ];
});

/**
 * Includes follows that were given up. An undefined id becomes NaN, which equals no follower, so a
 * visitor follows nobody.
 */
export const followsOf = (world: World, id: Id) =>
  allFollows(world).filter(({ followerId }) => followerId === Number(id));

const findFollow = (world: World, followerId: Id, id: number) =>
  followsOf(world, followerId).find(({ followedId }) => followedId === id);

export const isFollowing = (world: World, followerId: Id, id: number) =>
  findFollow(world, followerId, id)?.state === 'active';

/**
 * A known follow changes state where it stands, so following again does not move it to the front
 * or add a second entry. Only a new pair goes first.
 */
export function setFollow(world: World, followerId: number, id: number, state: Follow['state']) {
  const known = findFollow(world, followerId, id);
  if (known) known.state = state;
  else allFollows(world).unshift({ followerId, followedId: id, state });
}

export function followStatsOf(world: World, id: Id) {
  // Given-up follows stay in the list, so they must be left out before counting.
  const active = allFollows(world).filter(({ state }) => state === 'active');
  return {
    followers_count: active.filter(({ followedId }) => followedId === Number(id)).length,
    following_count: active.filter(({ followerId }) => followerId === Number(id)).length,
  };
}
