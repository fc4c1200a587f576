import range from 'lodash/range';
import { nth } from '../../core/nth';
import { seedFlag, type World } from '../../core/World';
import { accessories, clothes, inSampleSize } from '../catalogue/sampleProducts';
import type { Customer } from '../customers/sampleCustomers';
import { seedRatings } from '../ratings/ratingSeeds';
import { bookReturn, deliver, receive, ship } from './life';
import { makeTote, type ToteOrder } from './makeTote';
import type { Tote } from './Tote';

const MEMBERS_TOTE_ID = 3007;

/** Where the member's tote is. */
const tote = seedFlag('tote', ['delivered', 'none', 'locked', 'shipped', 'returnBooked']);
/** She has ordered another one after it. */
const newerTote = seedFlag('newerTote', ['none', 'locked', 'shipped', 'delivered']);
/** What her newest tote carries besides. */
const freeItems = seedFlag('freeItems', ['none', 'selection', 'purchase', 'both']);
const pastTotes = seedFlag('pastTotes', [5, 0, 1, 2, 6, 12]);

export const toteFlags = [tote, newerTote, freeItems, pastTotes];

const orderOf = (...ids: string[]): ToteOrder => ({ items: ids.map(inSampleSize) });

function freeItemsOf(world: World): Partial<ToteOrder> {
  const kind = freeItems.of(world);
  return {
    freeSelectionSlots: kind === 'selection' || kind === 'both' ? 2 : 0,
    freePurchaseItems: kind === 'purchase' || kind === 'both' ? orderOf('110', '116').items : [],
  };
}

function currentTotes(world: World, customer: Customer): Tote[] {
  const [stage, newerStage] = [tote.of(world), newerTote.of(world)];
  if (stage === 'none') return [];
  const isAlone = newerStage === 'none';
  const held = makeTote(MEMBERS_TOTE_ID, customer, {
    ...orderOf('101', '102', '113'),
    ...(isAlone && freeItemsOf(world)),
  });
  seedRatings(world, held);
  if (stage === 'shipped') ship(held, 20);
  if (stage === 'delivered' || stage === 'returnBooked') deliver(held, isAlone ? 72 : 240);
  if (stage === 'returnBooked') bookReturn(held);
  if (isAlone) return [held];

  const newer = makeTote(MEMBERS_TOTE_ID + 1, customer, {
    ...orderOf('103', '105', '106', '107', '108', '115'),
    ...freeItemsOf(world),
  });
  if (newerStage === 'shipped') ship(newer, 20);
  if (newerStage === 'delivered') deliver(newer, 10);
  return [newer, held];
}

/** `age` counts from the latest. All but that one are rated. */
function pastTote(id: number, customer: Customer, age: number): Tote {
  const garments = range(4).map((place) => nth(clothes, 20 + age * 7 + place * 13).id);
  const order = orderOf(
    age === 0 ? '104' : nth(clothes, age).id,
    ...garments,
    nth(accessories, age * 3).id,
  );
  const past = makeTote(id, customer, order);
  receive(past, 24 * (14 + age * 13));
  if (age > 0) past.tote_rating = { id: String(id), rating: nth([4, 5, 5, 3], age), max_rating: 5 };
  else past.display_rate_incentive_guide = true;
  return past;
}

/** The newest first. */
export function sampleTotes(world: World, customer: Customer): Tote[] {
  const pastFrom = (latestId: number, count: number) =>
    range(count).map((age) => pastTote(latestId - age, customer, age));
  if (customer.kind === 'registered') return [];
  if (customer.kind === 'expired') return pastFrom(2006, 6);
  return [...currentTotes(world, customer), ...pastFrom(MEMBERS_TOTE_ID - 1, pastTotes.of(world))];
}
