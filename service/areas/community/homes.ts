/*
 * Resolves what a member's home shows: follows, posts, likes, perfect products and recommended
 * members. The same resolvers serve a customer looking at her own home and others looking at it,
 * since they need little more than the owner's id. Follow mutations check the member and then
 * write through setFollow, which the follow resolvers read. At seeding the sample member may be
 * given a community role.
 */
import type { FastifyRequest } from 'fastify';
import sumBy from 'lodash/sumBy';
import type { Area } from '../../core/Area';
import { chance } from '../../core/chance';
import { type Paging, pageOf } from '../../core/pageOf';
import { seedFlag, type World } from '../../core/World';
import { products } from '../catalogue/sampleProducts';
import { perfectScoresOf } from '../closets/perfectScores';
import { customersOf } from '../customers/customers';
import { forSignedIn, signedIn, steeredCustomer } from '../customers/sessions';
import {
  type Follow,
  followSeed,
  followStatsOf,
  followsOf,
  isFollowing,
  setFollow,
} from './follows';
import { findMember, type Member, SAMPLE_MEMBER_ID, sampleMembers } from './members';
import { likersOf, postsBy } from './posts';

/** A customer as she sees herself, or as the others see her. */
type Owner = { id: string | number };
type FollowInput = { input: { follow_customer_id?: string } };

const communityRole = seedFlag('communityRole', [
  'normal',
  'star',
  'stylist',
  'platform_stylist',
  'platform_new_look',
]);

/**
 * Customer ids are strings while member ids are numbers, so the id is turned into a string before
 * comparing.
 */
const customerWith = (world: World, id: Owner['id']) =>
  customersOf(world).find((customer) => customer.id === String(id));

/**
 * Has the signature of a resolver, so it serves as one under two field names and can also be
 * called for the like count alone.
 */
function photoStatsOf({ id }: Owner, _args: unknown, { world }: FastifyRequest) {
  const posts = postsBy(world, id);
  return {
    customer_photo_count: posts.length,
    featured_count: posts.filter(({ featured }) => featured).length,
    liked_count: sumBy(posts, (post) => likersOf(world, post).size),
  };
}

/**
 * Customers who can sign in have scores of their own, and the last sample member has none. For the
 * others each product is picked if its chance is below 0.08. The list is worked out on each call,
 * so the count and the closet agree only while chance gives the same number for the same ids.
 */
function perfectProductsOf(world: World, { id }: Owner) {
  const customer = customerWith(world, id);
  if (customer) return perfectScoresOf(customer);
  if (id === sampleMembers.at(-1)?.id) return [];
  return products.filter((product) => chance('perfect', id, product.id) < 0.08);
}

const ofEitherView = {
  customer_follow_stats: ({ id }: Owner, _args: unknown, { world }: FastifyRequest) =>
    followStatsOf(world, id),
  // Given-up follows are listed too, each with its state, whereas the stats count active ones
  // only.
  customer_follows: ({ id }: Owner, paging: Paging, { world }: FastifyRequest) =>
    pageOf(followsOf(world, id), paging),
  received_customer_photo_like_count: (owner: Owner, args: unknown, request: FastifyRequest) =>
    photoStatsOf(owner, args, request).liked_count,
  // The owner's id is part of the entry's id, so the same product in two closets gives two
  // different ids.
  perfect_closets: (owner: Owner, paging: Paging, { world }: FastifyRequest) =>
    pageOf(perfectProductsOf(world, owner), paging).map((product) => ({
      id: `${owner.id}-${product.id}`,
      product,
    })),
};

const changeFollow = (state: Follow['state']) =>
  forSignedIn((customer, { input }: FollowInput, world) => {
    // A missing id becomes NaN and finds no member, so it ends in the same error as an unknown
    // one.
    const member = findMember(world, Number(input.follow_customer_id));
    if (!member) return { success: false, errors: ['用户不存在'] };
    if (member.id === Number(customer.id)) return { success: false, errors: ['不能关注自己'] };
    setFollow(world, Number(customer.id), member.id, state);
    return { success: true, errors: [] };
  });

/** What a member's home shows, and who follows whom. */
export const homes: Area = {
  flags: [communityRole, followSeed],

  onSeed(world) {
    const member = customerWith(world, SAMPLE_MEMBER_ID);
    const type = communityRole.of(world);
    // The role normal leaves the customer as she was created, as does a world without the sample
    // member.
    if (!member || type === 'normal') return;
    member.role = { type };
    member.customer_profile = { signature: '把每一天都穿成喜欢的样子' };
  },

  resolvers: {
    Query: {
      customer: (_root, { id }: Owner, { world }) => findMember(world, Number(id)),
      recommend_customers: forSignedIn((customer, _args, world) => {
        // Members whose follow was given up count as strangers again. Those with a description,
        // which only the nicknames in ROLES have, come first, followed by the last three strangers
        // of the sample.
        const strangers = sampleMembers.filter(({ id }) => !isFollowing(world, customer.id, id));
        return [...strangers.filter(({ description }) => description), ...strangers.slice(-3)];
      }),
    },
    Customer: { ...ofEitherView, customer_photo: photoStatsOf },
    OtherCustomer: {
      ...ofEitherView,
      customer_photo_stats: photoStatsOf,
      customer_photos: ({ id }: Member, paging: Paging, { world }) =>
        pageOf(postsBy(world, id), paging),
      perfect_closet_stats: (member: Member, _args, { world }) => ({
        product_count: perfectProductsOf(world, member).length,
      }),
      // False for a visitor, whose id is undefined.
      is_follow: ({ id }: Member, _args, request) =>
        isFollowing(request.world, signedIn(request)?.id, id),
    },
    CustomerFollow: {
      follow_customer: ({ followedId }: Follow, _args, { world }) => findMember(world, followedId),
    },
    Mutation: {
      AddCustomerFollow: changeFollow('active'),
      DisableCustomerFollow: changeFollow('disabled'),
    },
  },

  actions: {
    // Here memberId is the follower and id the one followed, so by default member 2040 starts to
    // follow the steered customer. That default is looked up at each call.
    followMember: (world, { memberId = 2040, id = steeredCustomer(world).id }) =>
      setFollow(world, Number(memberId), Number(id), 'active'),
  },
};
