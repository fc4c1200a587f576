import type { Area } from '../../core/Area';
import { type Paging, pageOf } from '../../core/pageOf';
import type { World } from '../../core/World';
import { forSignedIn, signedIn } from '../sessions';
import { findMember } from './members';
import { findPost, likersOf, postsOf } from './posts';
import type { Post } from './samplePosts';
import { photoTags, shareTopic } from './topics';

interface SummaryArguments extends Paging {
  photo_tag_id?: string | null;
  customer_photo_id?: string | null;
}

const FEATURED_TAG = '-1';
const STYLISTS_TAG = '-2';

function isAskedFor(world: World, post: Post, args: SummaryArguments): boolean {
  if (args.customer_photo_id) return post.id === Number(args.customer_photo_id);

  const tagId = args.photo_tag_id ?? FEATURED_TAG;
  if (tagId === FEATURED_TAG) return !!post.featured;
  if (tagId !== STYLISTS_TAG) return post.tagIds.includes(tagId);
  return findMember(world, post.authorId)?.role?.type === 'platform_stylist';
}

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
      customer_photo_summary: (_root, args: SummaryArguments, { world }) => ({
        share_topics: [shareTopic],
        style_tags: photoTags,
        customer_photos: pageOf(
          postsOf(world).filter((post) => isAskedFor(world, post, args)),
          args,
        ),
      }),
    },

    CustomerPhotoV2: {
      customer: (post: Post, _args, { world }) => findMember(world, post.authorId),
      liked: (post: Post, _args, request) =>
        likersOf(request.world, post).has(Number(signedIn(request)?.id)),
      likes_count: (post: Post, _args, { world }) => likersOf(world, post).size,
      like_customers: (post: Post, _args, { world }) =>
        [...likersOf(world, post)].reverse().map((id) => findMember(world, id)),
    },

    Mutation: { LikeCustomerPhoto: changeLike('add'), DislikeCustomerPhoto: changeLike('delete') },
  },
};
