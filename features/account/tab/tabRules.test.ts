/*
 * Checks the status line and the menu entries against the shared root stores, with the account
 * queries mocked. `become` resets the customer and the navigation spy, then `tap` presses an entry
 * by its title and returns the first route opened. Store and spy outlive each test, so a test has
 * to call `become` before it taps.
 */
import { updateFreeService } from '@/features/payments/kit/accountQueries';
import { rootStores } from '@/stores';
import { getColumnsItems } from './getColumnsItems';
import { getStatusLine, type Membership } from './membershipTexts';

// Jest hoists this above the imports, so the menu code receives the mocked `updateFreeService` as
// well.
jest.mock('@/features/payments/kit/accountQueries');

/**
 * Spread into a trial row and an ordinary one, to show that the trial text wins over the plan's
 * name.
 */
const occasionPlan = { display_name: '度假卡', subscription_type: { occasion: 'vacation' } };

// biome-ignore format: a table
test.each([
  [null, false, ''],
  [{ billing_date_extending: true, remain_additional_days: 7, status: 'active' }, true, '会员期从首个衣箱寄出或7天后开始计算'],
  [{ billing_date_extending: true, status: 'on_hold' }, true, ''],
  [{ status: 'cancelled' }, true, '会员有效期至2030年01月05日'],
  [{ status: 'active' }, false, '会员有效期至2030年01月05日'],
  [{ status: 'cancelled', promo_code: 'BFNP_AGOG_XNJT', ...occasionPlan }, false, '7天体验会员已结束'],
  [{ status: 'cancelled', ...occasionPlan }, false, '度假卡已结束'],
  [{ status: 'cancelled' }, false, '会员已过期'],
  [{ status: 'on_hold' }, false, ''],
])('the status line of %j, still valid: %s', (subscription, isValidSubscriber, line) => {
  const membership = { subscription, isValidSubscriber, subscriptionDate: '2030年01月05日' };
  expect(getStatusLine(membership as Membership)).toBe(line);
});

test('a membership that was never billed has no last day to show', () => {
  // The status alone leads to `describeTerm`, which hands the empty date back instead of a label
  // with no date behind it.
  const membership = { subscription: { status: 'active' }, subscriptionDate: '' };
  expect(getStatusLine(membership as Membership)).toBe('');
});

const navigation = { navigate: jest.fn(), isFocused: () => true };
/**
 * Built anew at each call, since the entries mirror the stores only as they were when built.
 */
const entries = () =>
  (['styles', 'common', 'service'] as const).flatMap((kind) => getColumnsItems(kind, navigation));

function become(customer: object) {
  navigation.navigate.mockClear();
  const visitor = { id: null, subscription: null, freeService: null, isAskedToSignIn: false };
  const nothing = { ...visitor, customerPhotoIncentiveDetail: null };
  // `customer` comes last, so its fields replace the blank ones.
  Object.assign(rootStores.currentCustomerStore, nothing, customer);
}

/**
 * The wait matters for free service, which navigates after its request. The result is undefined
 * when nothing opened, but also when no entry bears the title.
 */
async function tap(title: string) {
  await entries()
    .find(({ type }) => type === title)
    ?.onPress();
  return navigation.navigate.mock.calls[0]?.[0];
}

test('a visitor is asked to sign in only for what is hers', async () => {
  const gated = [];
  become({});
  for (const { type } of entries()) {
    // Each title starts from a fresh visitor; otherwise the first route opened by an earlier tap
    // would be read again.
    become({});
    const opened = await tap(type);
    if (rootStores.currentCustomerStore.loginModalVisible && !opened) gated.push(type);
  }
  expect(gated).toEqual(['风格', '场合', '偏好', '晒单', '会员卡兑换', '联合会员']);
});

// Four services are unconditional; each of the last two rows adds one, which takes the first
// place.
test.each([
  [{}, '专属顾问', 4],
  [{ freeService: { account_entrance: true } }, 'raz', 5],
  [{ subscription: { contract_display: { menu_display: true } } }, '免密管理', 5],
])('the services of %j start with %s', (customer, first, count) => {
  become(customer);
  const services = getColumnsItems('service', navigation);
  expect([services[0]?.type, services.length]).toEqual([first, count]);
});

test.each([
  [null, 'MyCustomerPhotos'],
  [{ incentive_hint: '晒单有奖', link_url: 'https://app.mivora.test/reward' }, 'WebPage'],
])('with the reward %j a post starts at %s', async (customerPhotoIncentiveDetail, route) => {
  become({ id: '1', customerPhotoIncentiveDetail });
  expect(await tap('晒单')).toBe(route);
});

test.each([
  ['active', 'FreeServiceActive'],
  ['apply_refund', 'RefundingFreeService'],
  ['approved', 'RefundingFreeService'],
  ['inactive', 'OpenFreeService'],
  [null, undefined],
])('free selection whose fresh state is %s opens %s', async (state, route) => {
  // `stale` by itself would open the offer, so the refunding and active rows pass only if the
  // refreshed state is the one used.
  become({ id: '1', freeService: { account_entrance: true, state: 'stale' } });
  jest.mocked(updateFreeService).mockImplementation(async () => {
    // The null row plays a failed request, after which no route may open.
    if (!state) throw new Error('offline');
    Object.assign(rootStores.currentCustomerStore, { freeService: { state } });
  });
  expect(await tap('raz')).toBe(route);
});
