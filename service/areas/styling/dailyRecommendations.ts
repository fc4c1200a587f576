/*
 * Gives each customer a set of recommended garments and records what she likes and dislikes.
 * makeSet picks from the clothes she doesn't have, hasn't wished for and hasn't refused, and puts
 * some wishes into a first set. The query, the answers and the recommendAnew action all work on
 * the set that setOf holds, and change it in place. describeSet turns it into the answer the app
 * gets.
 */
import sortBy from 'lodash/sortBy';
import type { Area } from '../../core/Area';
import { chance } from '../../core/chance';
import { dateIn } from '../../core/dates';
import { nth } from '../../core/nth';
import { clothes, type Product } from '../catalogue/sampleProducts';
import { addWish, closetOf } from '../closets/closet';
import { sampleMembers } from '../community/members';
import { customerRecords, worldOf } from '../customers/customers';
import type { Customer } from '../customers/sampleCustomers';
import { forSignedIn, steeredCustomer } from '../customers/sessions';
import { subscriptionOf } from '../plans/plans';
import { cartOf } from '../toteCart/Cart';
import { isRefused } from '../toteCart/isRefused';
import { totesOf } from '../totes/totesOf';

type LikeStatus = 'liked' | 'disliked';

const COUNT = 10;
const STARS = [4.5, 5, 3.5, 4, 4.2];
/** In a sample member's first set. */
const EARLIER_ANSWERS: LikeStatus[] = ['liked', 'disliked', 'disliked'];
/** Here that set has garments of her wish closet: one still unanswered, and the liked one. */
const WISHED_PLACES = [4, 0];

/**
 * The origin is the first other garment of the same slot. There may be none, so the reason has
 * words to fall back on.
 */
function kindOf(product: Product, place: number) {
  const origin = clothes.find(
    (other) => other !== product && other.design.slotId === product.design.slotId,
  );
  // From place 6 on at most three customers are listed instead of seven. The third loses her
  // avatar on a copy, which leaves the shared member as she is.
  const kinds = [
    {
      __typename: 'PersonalRecsItemFashionKind',
      reason: `这一季很受欢迎的${product.title}，单穿就有完整的造型，上班和周末都用得上。`,
    },
    {
      __typename: 'PersonalRecsItemSimilarCustomerKind',
      reason: '身材和你相近的会员说它版型好、不挑人，穿过的大多给了满分。',
      customers: sampleMembers
        .slice(0, place > 5 ? 3 : 7)
        .map((member, turn) => (turn === 2 ? { ...member, avatar: null } : member)),
    },
    {
      __typename: 'PersonalRecsItemSimilarProductKind',
      reason: `它和${origin?.title ?? '另一件单品'}版型相近，换一种颜色和面料，也许更合心意。`,
      origin_product: origin,
    },
  ];
  return { ...nth(kinds, place), rec_star: nth(STARS, place) };
}

/** The first set's items are numbered from 101, the second's from 201. */
function makeSet(customer: Customer, number: number) {
  // Only the first set of a customer who isn't a newcomer starts with answers and wishes in it.
  const isNewcomer = customer.kind === 'registered';
  const isUnderWay = number === 1 && !isNewcomer;
  const wishes = closetOf(customer);
  const totes = totesOf(worldOf(customer), customer);
  const had = [...cartOf(customer).items, ...totes.flatMap((tote) => tote.tote_products)];
  const known = [...wishes, ...had.map(({ product }) => product)];
  const unknown = clothes.filter(
    (product) => product.swappable && !known.includes(product) && !isRefused(product, customer),
  );
  // The set's number goes into the draw, so the next set gets an order of its own.
  const picks = sortBy(unknown, ({ id }) => chance('daily', customer.id, number, id));
  const wished = isUnderWay ? wishes.filter(({ type }) => type === 'Clothing') : [];
  // The first wish goes to place 4, which has no answer yet, and the second to place 0, which is
  // already liked. Where a wish is lacking, the pick stays.
  WISHED_PLACES.forEach((place, turn) => {
    picks[place] = wished[turn] ?? nth(picks, place);
  });

  // Place 4 of the first set has id 105. Except for a newcomer, places 0, 4 and 8 count as
  // recommended before.
  const items = picks.slice(0, COUNT).map((product, place) => ({
    id: String(number * 100 + place + 1),
    product,
    like_status: (isUnderWay && EARLIER_ANSWERS[place]) || null,
    is_first_time_recommended: isNewcomer || place % 4 !== 0,
    kind: kindOf(product, place),
  }));
  return { number, items };
}

/**
 * Callers write into what this returns, so it must give the same object for a customer each time.
 */
const setOf = customerRecords((customer) => makeSet(customer, 1));

/**
 * The counts and the state are worked out on each call, so a new answer shows at once. The state
 * leaves 'browsing' when the last item is answered.
 */
function describeSet(customer: Customer) {
  const { number, items } = setOf(customer);
  return {
    id: `${customer.id}${number}`,
    rec_at: dateIn(0),
    browse_state: items.every(({ like_status }) => like_status) ? 'finshied' : 'browsing',
    items,
    summary: {
      title: '每日推荐',
      total: items.length,
      like_count: items.filter(({ like_status }) => like_status === 'liked').length,
      exhibited_items: items.slice(0, 5),
    },
  };
}

const answerWith = (status: LikeStatus) =>
  forSignedIn((customer, { input }: { input: { rec_item_id?: number } }) => {
    // Item ids are text and the input is a number, hence the conversion. An id from a replaced set
    // finds nothing: 101 is gone once the items start at 201.
    const item = setOf(customer).items.find(({ id }) => Number(id) === input.rec_item_id);
    if (!item) return { success: false, errors: [{ message: '推荐已更新' }] };
    item.like_status = status;
    if (status === 'liked') addWish(customer, item.product);
    return { success: true, personal_rec: describeSet(customer), current_rec_item: item };
  });

export const dailyRecommendations: Area = {
  actions: {
    recommendAnew(world) {
      const customer = steeredCustomer(world);
      // The new set is made from the old number before anything is overwritten. Object.assign then
      // fills the held object, so setOf shows the new items.
      Object.assign(setOf(customer), makeSet(customer, setOf(customer).number + 1));
    },
  },

  resolvers: {
    Query: {
      // A newcomer first tells what she never wears.
      personal_rec: forSignedIn((customer) =>
        subscriptionOf(customer)?.tote_entry_state?.endsWith('_question') === false
          ? describeSet(customer)
          : null,
      ),
    },
    Mutation: { LikeRecProduct: answerWith('liked'), DislikeRecProduct: answerWith('disliked') },
  },
};
