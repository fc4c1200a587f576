/*
 * Plays answers and changes against each other in different orders and checks which of them each
 * store keeps. Each request takes its number from answerAge when it leaves, and storeAnswer
 * compares that number with the last write of the field. An answer can therefore arrive late and
 * still count as old. The gateway is mocked, so a call of QNetwork shows that the stores want to
 * ask the service again.
 */
import { reaction } from 'mobx';
import { answerAge } from '@/api/answerAge';
import { QNetwork } from '@/api/gateway';
import { answered } from '@/testing/answered';
import { forgetCustomer } from './customer/forgetCustomer';
import { storeCustomer } from './customer/storeCustomer';
import { rootStores } from './index';

const { citiesStore, closetStore, couponStore, currentCustomerStore, toteCartStore } = rootStores;

/** What the service knows of her, in words. */
const answer = (state: string) => {
  const me = {
    id: '7',
    nickname: state,
    subscription: state === 'new' ? { id: '1', billing_date: '2999-01-01' } : null,
    closet: [{ id: state }],
    tote_cart: { id: '1', clothing_items: [], state },
    valid_coupons: [{ title: state }],
    current_weather_city: { name: state },
  };
  return { me, salesman: null, mall_cart: null } as never;
};
/**
 * One value from each store that an answer reaches, in a fixed order, so a single comparison shows
 * which fields took it.
 */
const seen = () => [
  currentCustomerStore.nickname,
  currentCustomerStore.isSubscriber,
  closetStore.closetIds.join(),
  (toteCartStore.toteCart as { state?: string } | null)?.state,
  couponStore.validCoupons.map(({ title }) => title).join(),
  citiesStore.currentCityname,
];

/**
 * Notes the age now, as if the request had just left, and returns the arrival. The order of the
 * ask calls is the order of asking; the order of calling their results is that of the answers.
 */
const ask = (state: string) => {
  const data = answer(state);
  answerAge.note(data, answerAge.next());
  return () => storeCustomer(data);
};

jest.mock('@/api/gateway');
// Every case starts with "known" in all the fields, stored by an ordinary answer.
beforeEach(() => {
  forgetCustomer();
  ask('known')();
});

test('a later answer is stored, and an earlier one that follows it is not', () => {
  const arriveLate = ask('old');
  ask('new')();
  arriveLate();
  expect(seen()).toEqual(['new', true, 'new', 'new', 'new', 'new']);
  expect(QNetwork).not.toHaveBeenCalled();
});

// The equal values are cancelled in followWrites, so the reaction stays quiet. Their time is noted
// all the same, and that is what later turns "old" away.
test('what equals the stored state draws nothing, and still keeps an earlier answer out', () => {
  const arriveLate = ask('old');
  const draw = jest.fn();
  const stop = reaction(
    () => [currentCustomerStore.subscription, toteCartStore.toteCart, couponStore.validCoupons],
    draw,
  );
  ask('known')();
  couponStore.validCoupons = [{ title: 'known' }] as never;
  expect(draw).not.toHaveBeenCalled();

  arriveLate();
  stop();
  expect(seen()).toEqual(['known', false, 'known', 'known', 'known', 'known']);
});

// Her changes are newer than the request, so those fields are skipped, while the city, which she
// did not touch, becomes "old".
test('a late answer keeps to what she has not changed meanwhile', () => {
  const arriveLate = ask('old');
  currentCustomerStore.updateNickname('hers');
  closetStore.addToCloset({ id: 'hers' });
  toteCartStore.toteCart = { state: 'hers' } as never;
  couponStore.validCoupons = [{ title: 'hers' }] as never;
  arriveLate();
  expect(seen()).toEqual(['hers', false, 'known,hers', 'hers', 'hers', 'old']);
  // The other hearts may have changed.
  expect(QNetwork).toHaveBeenCalledTimes(1);
});

// Mutations are ranked by when they left: second is stored, first is then older than the stored
// change and is passed over, and third is newer.
test('of two changes, the one that she made last stays, whichever answer comes first', () => {
  const change = (state: string) => {
    const payload = { tote_cart: { state } as never };
    answerAge.noteChange({ payload }, answerAge.next());
    return () => toteCartStore.updateToteCart(payload.tote_cart);
  };
  const [first, second, third] = [change('first'), change('second'), change('third')];
  second();
  first();
  expect(toteCartStore.toteCart).toEqual({ state: 'second' });
  third();
  expect(toteCartStore.toteCart).toEqual({ state: 'third' });
});

test('a copy of an answer, which has lost its age, is refused', () => {
  const me = answered({ valid_coupons: [] });
  // The spread makes a new object, for which no age was noted, and the error names the field. The
  // original passes.
  expect(() => couponStore.updateValidCoupons({ ...me })).toThrow('validCoupons');
  couponStore.updateValidCoupons(me);
  expect(couponStore.validCoupons).toEqual([]);
});

test('her measures and her credit, which also come alone, keep to the same order', () => {
  const askFor = (amount: number) => {
    const me = { style: { weight: amount }, available_purchase_credit: { amount } };
    answerAge.note({ me }, answerAge.next());
    return () => {
      // Only the inner record is handed over here, so the age noted for the whole answer must be
      // found for its parts too.
      currentCustomerStore.updateStyle(me.style);
      currentCustomerStore.updatePurchaseCredit(me as never);
    };
  };
  const arriveLate = askFor(50);
  askFor(60)();
  arriveLate();
  expect(currentCustomerStore.style.weight).toBe(60);
  expect(currentCustomerStore.available_purchase_credit?.amount).toBe(60);
});
