/*
 * Serves the community feeds, the details of a single post, and likes. A feed takes the posts of
 * the request's world, filters them by the arguments and cuts out a page. The like mutations
 * change the same set of liker ids from which the post resolvers read the count, the likers and
 * whether the viewer is among them, so a change shows in the very next read.
 */
import type { FastifyRequest } from 'fastify';
import sortBy from 'lodash/sortBy';
import type { Area } from '../../core/Area';
import { type Paging, pageOf } from '../../core/pageOf';
import { qrCode } from '../../pictures/qrCode';
import { forSignedIn, signedIn } from '../customers/sessions';
import { isFollowing } from './follows';
import { findMember } from './members';
import { findPost, likersOf, postsOf } from './posts';
import type { Post } from './samplePosts';
import { FEATURED_REWARD, photoTags, shareTopic } from './topics';

interface SummaryArguments extends Paging {
  photo_tag_id?: string | null;
  customer_photo_id?: string | null;
  filter?: 'following' | null;
}

type RelatedPaging = { page?: number; limit?: number };

const FEATURED_TAG = '-1';
const STYLISTS_TAG = '-2';

/**
 * The first condition that applies decides alone: a named post beats the following filter, which
 * beats the tag. So a named post is found even if it is not featured or carries another tag.
 */
function isAskedFor(request: FastifyRequest, post: Post, args: SummaryArguments): boolean {
  const { world } = request;
  if (args.customer_photo_id) return post.id === Number(args.customer_photo_id);
  if (args.filter === 'following') return isFollowing(world, signedIn(request)?.id, post.authorId);

  // Without a tag the featured posts are shown. The two negative ids are not looked up among a
  // post's tags: one reads the featured flag, the other the author's role.
  const tagId = args.photo_tag_id ?? FEATURED_TAG;
  if (tagId === FEATURED_TAG) return !!post.featured;
  if (tagId !== STYLISTS_TAG) return post.tagIds.includes(tagId);
  return findMember(world, post.authorId)?.role?.type === 'platform_stylist';
}

/**
 * The method name is picked by the argument, so one body serves both mutations. Liking twice
 * counts once, as the likers are a set; an unknown post changes nothing and comes back undefined.
 */
const changeLike = (change: 'add' | 'delete') =>
  forSignedIn((customer, { input }: { input: { customer_photo_id?: string } }, world) => {
    const post = findPost(world, input.customer_photo_id);
    if (post) likersOf(world, post)[change](Number(customer.id));
    return { customer_photo: post };
  });

export const community: Area = {
  resolvers: {
    Query: {
      photo_tags: () => photoTags,
      customer_photo_summary: (_root, args: SummaryArguments, request) => ({
        share_topics: [shareTopic],
        style_tags: photoTags,
        share_incentive: FEATURED_REWARD,
        customer_photos: pageOf(
          postsOf(request.world).filter((post) => isAskedFor(request, post, args)),
          args,
        ),
      }),
      customer_photos_v2: (_root, paging: Paging, { world }) =>
        pageOf(
          postsOf(world).filter(({ featured }) => featured),
          paging,
        ),
    },

    CustomerPhotoV2: {
      customer: (post: Post, _args, { world }) => findMember(world, post.authorId),
      // Without a signed-in customer the id becomes NaN, which matches no member, so the result is
      // false.
      liked: (post: Post, _args, request) =>
        likersOf(request.world, post).has(Number(signedIn(request)?.id)),
      likes_count: (post: Post, _args, { world }) => likersOf(world, post).size,
      // A set keeps the order of insertion, so reversing puts the latest like first. Ids without a
      // member are left out here, though likes_count includes them.
      like_customers: (post: Post, _args, { world }) =>
        [...likersOf(world, post)].reverse().flatMap((id) => findMember(world, id) ?? []),
      related_customer_photos(post: Post, { page, limit }: RelatedPaging, { world }) {
        const others = postsOf(world).filter((other) => other !== post);
        // False sorts before true, so posts with the same first tag lead. The sort is stable and
        // keeps the feed's order within both halves.
        const sameStyleFirst = sortBy(others, ({ tagIds }) => tagIds[0] !== post.tagIds[0]);
        // The list goes round a second time, as the real one repeats posts.
        return pageOf([...sameStyleFirst, ...sameStyleFirst], { page, per_page: limit });
      },
      mini_program_code_url: ({ id }: Post) =>
        qrCode(`/customer_photo_details?customer_photo_id=${id}`),
      share_image_url: ({ photos }: Post) => photos?.[0]?.url,
    },

    Mutation: { LikeCustomerPhoto: changeLike('add'), DislikeCustomerPhoto: changeLike('delete') },
  },
};
