/*
 * Covers the life of a customer's own posts: writing one, the rewards it earns, the service's
 * reply and its unread mark. A new post goes to the front of the world's list without a review; a
 * reply fills in the review and may set the mark, which the read mutation clears. Posts are
 * changed in place, so feeds and homes see each step. Rewards depend on the state before a change,
 * so several checks must run before the write that follows them.
 */
import compact from 'lodash/compact';
import type { Area } from '../../core/Area';
import { hoursAgo } from '../../core/dates';
import { HttpError } from '../../core/HttpError';
import { ownAddress } from '../../core/ownAddress';
import { type Paging, pageOf } from '../../core/pageOf';
import { seedFlag, type World } from '../../core/World';
import { finishBenefit } from '../account/benefits';
import { findProduct, productsOf } from '../catalogue/sampleProducts';
import { customersOf } from '../customers/customers';
import type { Customer } from '../customers/sampleCustomers';
import { forSignedIn, steeredCustomer } from '../customers/sessions';
import { addCredit } from '../payments/credit';
import type { ToteItem } from '../totes/Tote';
import { findToteItem } from '../totes/totesOf';
import { SAMPLE_MEMBER_ID } from './members';
import { findPost, likersOf, ownPosts, postsBy, postsOf } from './posts';
import type { Post } from './samplePosts';
import { FEATURED_REWARD, shareTopic } from './topics';

interface PostInput {
  content?: string;
  photos?: {
    url?: string;
    width?: number;
    height?: number;
    stickers?: { anchor_x?: number; anchor_y?: number; degree?: number; product_id?: string }[];
  }[];
  /**
   * Each entry names a piece from a tote or a plain product.
   */
  products?: { tote_product_id?: string; product_id?: string }[];
  style_tag_ids?: string[];
  share_topic_id?: string | null;
}

/** Her first post earns her a reward. */
const photoReward = seedFlag('photoReward', [false, true]);
/**
 * When set, every post of the sample member starts with a reply, and only the newest is unread.
 */
const unreadReply = seedFlag('unreadReply', [false, true]);

const REPLY = '这一身的配色太温柔了，很适合你！期待你的下一次分享。';

/**
 * True only while she has no posts, so it must be asked before a new one joins the list.
 */
const awaitsReward = (world: World, { id }: Customer) =>
  photoReward.of(world) && postsBy(world, id).length === 0;

const hasUnreadReview = (world: World, { id }: Customer) =>
  postsBy(world, id).some(({ isReviewUnread }) => isReviewUnread);

/**
 * A post has one review, whose id is the post's own as a string, so a second reply replaces the
 * first. The incentives are rewritten too: a caller who needs the old ones has to read them
 * beforehand.
 */
function reply(post: Post, content: string, isUnread: boolean) {
  post.review = { id: String(post.id), content, created_at: hoursAgo(0) };
  post.incentives = post.featured ? [FEATURED_REWARD] : [];
  post.isReviewUnread = isUnread;
}

/**
 * All checks come before the first change, so a rejected post leaves no benefit, credit or entry
 * behind.
 */
function createPost(customer: Customer, { input }: { input: PostInput }, world: World) {
  const { content, photos = [], products = [], style_tag_ids = [] } = input;
  if (!content || photos.length === 0) return { errors: ['晒单需要文字和照片'] };

  // The tote item takes precedence and brings its size along. If it is not named or not found, the
  // product id decides and the size stays undefined.
  const worn = products.map(({ tote_product_id: itemId, product_id }) => {
    const item = itemId ? findToteItem(world, customer, itemId)?.item : undefined;
    const product = item?.product ?? findProduct(product_id);
    return { itemId: item?.id, product, product_size: item?.product_size };
  });
  // One unknown product rejects the whole post, while a post without products passes.
  if (worn.some(({ product }) => !product)) return { errors: ['关联的单品不存在'] };

  // Settled now, because the post itself would end her claim once it is in the list.
  const incentive = awaitsReward(world, customer)
    ? { time_cash_amount: 20, success_url: ownAddress('/promo/photo_rewarded') }
    : null;
  // The floor of 8000 keeps new ids clear of the samples, which end at 7525: the first post
  // becomes 8001, the next 8002. Of the products, only the first can link the post to a tote item.
  const post: Post = {
    id: Math.max(8000, ...postsOf(world).map(({ id }) => id)) + 1,
    authorId: Number(customer.id),
    tagIds: style_tag_ids,
    toteItemIds: compact(worn.slice(0, 1).map(({ itemId }) => itemId)),
    ageInHours: 0,
    created_at: hoursAgo(0),
    // Nobody is here to choose, and the home feed shows only what is featured.
    featured: true,
    best_featured: false,
    content,
    share_topics: input.share_topic_id === shareTopic.id ? [shareTopic] : [],
    photos: photos.map(({ stickers = [], ...photo }) => ({
      ...photo,
      mobile_url: photo.url,
      stickers: stickers.map((sticker) => ({
        ...sticker,
        product: findProduct(sticker.product_id),
      })),
    })),
    products: worn,
    incentives: [],
  };

  // Read before the post is added, since afterwards her list is never empty. The first post
  // finishes one benefit; each later one finishes both.
  const isFirst = postsBy(world, customer.id).length === 0;
  finishBenefit(customer, 'FirstPublishCustomerPhoto');
  if (!isFirst) finishBenefit(customer, 'PublishCustomerPhoto');
  if (incentive) addCredit(customer, incentive.time_cash_amount);
  // Goes to the front because the list runs from newest to oldest, and postFor takes the first
  // entry as her latest.
  postsOf(world).unshift(post);
  return { customer_photo: post, incentive, errors: [] };
}

/** Her newest, unless one is named. */
function postFor(world: World, id: unknown): Post {
  // A named post may be anybody's; without an id it is the steered customer's latest. If neither
  // exists, the action ends with a 404.
  const post = id ? findPost(world, String(id)) : postsBy(world, steeredCustomer(world).id)[0];
  if (!post) throw new HttpError(404, 'No such post.');
  return post;
}

/** Her own posts, and what the service and the others make of them. */
export const posting: Area = {
  flags: [photoReward, ownPosts, unreadReply],

  onSeed(world) {
    if (!unreadReply.of(world)) return;
    // Calls reply directly, so featured posts receive their incentive entry but no credit is
    // added. A later replyToPost then finds them already rewarded.
    for (const [place, post] of postsBy(world, SAMPLE_MEMBER_ID).entries()) {
      reply(post, REPLY, place === 0);
    }
  },

  resolvers: {
    Query: {
      my_customer_photos: forSignedIn(({ id }, args: Paging & { filter?: string }, world) =>
        pageOf(
          postsBy(world, id).filter(({ review }) => review || !args.filter),
          args,
        ),
      ),
      searching_products: (_root, args: Paging & { keyword?: string }, { world }) => {
        // An empty keyword matches every product, since each string includes the empty one. Id,
        // title and brand are searched as one lowercased text.
        const keyword = args.keyword?.trim().toLowerCase() ?? '';
        const found = productsOf(world).filter(({ id, title, brand }) =>
          `${id} ${title} ${brand?.name}`.toLowerCase().includes(keyword),
        );
        return pageOf(found, args);
      },
    },
    Customer: {
      unread_customer_photo_review: (customer: Customer, _args, { world }) =>
        hasUnreadReview(world, customer),
      customer_photo_incentive_detail: (customer: Customer, _args, { world }) =>
        awaitsReward(world, customer)
          ? { incentive_hint: '首次晒单得20元', link_url: ownAddress('/promo/photo_reward') }
          : null,
    },
    ToteProduct: {
      // Finds a post only through the first product it was written with, as createPost stores no
      // further tote items.
      customer_photos_v2: ({ id }: ToteItem, _args, { world }) =>
        postsOf(world).filter(({ toteItemIds }) => toteItemIds?.includes(id)),
    },
    Mutation: {
      CreateCustomerPhoto: forSignedIn(createPost),
      ReadCustomerPhotoReview: forSignedIn(
        (customer, { input }: { input: { customer_photo_review_id?: string } }, world) => {
          for (const post of postsBy(world, customer.id)) {
            if (post.review?.id === input.customer_photo_review_id) post.isReviewUnread = false;
          }
          // Counted again after the change, so it stays true while another of her reviews is
          // unread.
          return { has_unread_review: hasUnreadReview(world, customer), errors: [] };
        },
      ),
    },
  },

  actions: {
    replyToPost(world, { id, content = REPLY }) {
      const post = postFor(world, id);
      // Must be read before reply, which overwrites the incentives. The credit is thus added once:
      // a second reply to a featured post finds the entry and pays nothing, while a post featured
      // only after its first reply is paid at the next one.
      const isRewarded = !!post.incentives?.length;
      reply(post, String(content), true);
      // Sample members are not among the customers, so a reply to their posts adds no credit.
      const author = customersOf(world).find((customer) => Number(customer.id) === post.authorId);
      if (author && post.featured && !isRewarded)
        addCredit(author, FEATURED_REWARD.time_cash_amount, '晒单奖励');
    },
    // Leaving out best sets best_featured to false, even if it was true before.
    featurePost: (world, { id, best }) =>
      Object.assign(postFor(world, id), { featured: true, best_featured: !!best }),
    likePost: (world, { id, memberId = 2001 }) =>
      likersOf(world, postFor(world, id)).add(Number(memberId)),
  },
};
