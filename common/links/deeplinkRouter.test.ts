import { SIGNED_OUT_MESSAGE } from '@/api/failures';
import { Mutate, QNetwork } from '@/api/gateway';
import { routes } from '@/app/routes';
import { standIns } from '@/platform/sdk/standIns';
import { rootStores } from '@/stores';
import { answered } from '@/testing/answered';
import { settle } from '@/testing/fakeService';
import { pushWechatSubscribeMessage } from '../advisor/pushWechatSubscribeMessage';
import type { AppNavigation } from '../navigation/AppNavigation';
import { routeTable } from '../navigation/routeTable';
import { allowToStartLoad, deeplinkRoute, injectFilterInterceptArray } from './deeplinkRouter';
import type { LinkRequest } from './Link';
import { openLink } from './openLink';

jest.mock('@/api/gateway');
jest.mock('../advisor/pushWechatSubscribeMessage', () => ({
  pushWechatSubscribeMessage: jest.fn(),
}));

const OWN = 'https://app.mivora.test';
const webPage = { name: 'WebPage', params: { toteId: 7 } };
const wrap = (link: string) =>
  `https://mp.weixinbridge.com/mp/wapredirect?url=${encodeURIComponent(link)}&action=appmsg`;

Object.assign(routeTable, routes);

let moves: unknown[][] = [];
const note = (how: string, ...args: unknown[]) =>
  moves.push([how, ...args.filter((arg) => arg !== undefined)]);
const navigation = {
  // What is always made anew, "open" calls here.
  navigate: (name: string, params?: object, options?: { pop: boolean }) =>
    note(options?.pop === false ? 'open' : 'navigate', name, params),
  dispatch: ({ payload }: { payload: { name: string; params?: object } }) =>
    note('open', payload.name, payload.params),
  push: (...args: unknown[]) => note('push', ...args),
  replace: (...args: unknown[]) => note('replace', ...args),
  goBack: () => note('goBack'),
} as unknown as AppNavigation;

const follow = (url: string, more?: Partial<LinkRequest>) =>
  allowToStartLoad({ url, navigation, route: webPage, ...more });

const CUSTOMERS = {
  visitor: { id: null, owesTelephone: false, isSubscriber: false },
  member: { id: '1', owesTelephone: false, isSubscriber: true },
  registered: { id: '2', owesTelephone: false, isSubscriber: false },
  unbound: { id: '3', owesTelephone: true, isSubscriber: false },
};
const setLoginModalVisible = jest.fn<void, [boolean, () => void]>();
const setVerificationCodeModalVisible = () => {};
const customer = {
  ...CUSTOMERS.member,
  setLoginModalVisible,
  setVerificationCodeModalVisible,
};
const become = (kind: keyof typeof CUSTOMERS) => Object.assign(customer, CUSTOMERS[kind]);
Object.defineProperty(rootStores, 'currentCustomerStore', { value: customer });

beforeEach(() => {
  moves = [];
  become('member');
  jest.resetAllMocks();
  standIns.reset();
});

const product = {
  category: { accessory: false },
  catalogue_photos: [{ medium_url: null, giant_url: null }],
};

// biome-ignore format: one line a case
test.each<[string, unknown[] | null]>([
  ['/brands/12?from=home', ['replace', 'Brand', { brandId: '12' }]],
  ['/collections/3/brands/4', ['replace', 'Brand', { brandId: '4' }]],
  ['/go?to=/brands/12', ['replace', 'Brand', { brandId: '' }]],
  ['/collections/3', ['replace', 'Collection', { collection: { id: '3' } }]],
  ['/collections/3?btn=%E8%A1%A3&occasion=%E8%A1%A3', ['replace', 'Collection', { collection: { id: '3' }, displayButton: { title: '衣', occasion: '%E8%A1%A3' } }]],
  ['/collections/3?btn=50%', ['replace', 'Collection', { collection: { id: '3' }, displayButton: { title: '50%' } }]],
  ['/collections?btn=a', null],
  ['/plans?id=5', ['replace', 'JoinMember', { ids: ['5'] }]],
  ['/plans_promo', ['replace', 'JoinMember']],
  ['/mplans?occasion=work', ['replace', 'JoinMemberList', { occasion_filter: 'work' }]],
  ['/share_list', ['replace', 'MyCustomerPhotos', { toteId: 7 }]],
  ['/products/9', ['push', 'Details', { item: { id: '9', ...product }, column: 'Link' }]],
  ['/mall_products/9', ['push', 'MallProductDetails', { item: { id: '9', ...product }, column: 'Link' }]],
  ['/referral', ['replace', 'Referral']],
  ['/referral?fromToteLockSuccess', ['replace', 'Referral', { fromToteLockSuccess: true }]],
  ['/customer_home/8', ['replace', 'OtherCustomerHome', { customerId: '8', avatarUrl: '' }]],
  ['/special_activity?ensemble_id=2', ['replace', 'SpecialActivity', { collection: { id: '2' } }]],
  ['/moth_activity?ensemble_id=2', ['replace', 'MothActivity', { collection: { id: '2' } }]],
  ['/hybrid_collctions?a=1', ['replace', 'HybridCollctions', { filters: [{ key: 'new', name: '新' }], title: '上新', extra: { a: '1' } }]],
  ['/account', ['open', 'Account']],
  ['/all_products', ['navigate', 'Products', { screen: 'Clothing' }]],
])('%s, plain or wrapped, from a page that is to be replaced', (path, move) => {
  const extraData = { title: '上新', json_config: { filters: [{ key: 'new', name: '新' }] } };
  for (const url of [OWN + path, wrap(OWN + path)]) {
    moves = [];
    expect(follow(url, { useReplace: true, extraData })).toBe(false);
    expect(moves).toEqual(move ? [move] : []);
  }
});

// biome-ignore format: one line a case
test.each<[string, keyof typeof CUSTOMERS, unknown[]]>([
  ['/plans?id=5', 'member', ['goBack']],
  ['/plans?id=5', 'registered', ['open', 'JoinMember', { ids: ['5'] }]],
  ['/mplans?occasion=work', 'unbound', ['open', 'BindPhone', { routeName: 'JoinMemberList', variables: { occasion_filter: 'work' }, isLogin: true }]],
  ['/share_list', 'registered', ['open', 'JoinMember']],
  ['/credit_account', 'unbound', ['open', 'CreditAccount']],
])('a visitor follows %s and signs in as %s', (path, kind, move) => {
  become('visitor');
  follow(OWN + path);
  expect(moves).toEqual([]);
  become(kind);
  setLoginModalVisible.mock.calls[0]?.[1]();
  expect(moves).toEqual([move]);
});

test('away from the web page nothing is closed, replaced or received', () => {
  const route = { name: 'Home' };
  follow(`${OWN}/promo/newyear_activity?promo_code=A`, { route });
  follow(`${OWN}/add_wechat_consultant`, { route });
  become('visitor');
  follow(`${OWN}/plans`, { route });
  become('member');
  setLoginModalVisible.mock.calls[0]?.[1]();

  expect(moves).toEqual([]);
  expect(Mutate).not.toHaveBeenCalled();
  expect(pushWechatSubscribeMessage).toHaveBeenCalledWith(navigation, true, 'default_page');
});

test('the plan and referral links are reported', () => {
  become('registered');
  follow(`${OWN}/plans`);
  follow(`${OWN}/referral`);
  const events = standIns.calls.filter(({ method }) => method === 'track');
  expect(events.map(({ args }) => args[0])).toEqual(['member_join_click', 'landing_click_button']);
});

test.each<[keyof typeof CUSTOMERS, totes: object[] | null, toteId?: number]>([
  ['member', [{ id: 1 }, { id: 2 }], 1],
  ['member', null, undefined],
  ['visitor', [{ id: 1 }], 1],
])('the service is rated by a %s, whose totes are then %j', (kind, totes, toteId) => {
  become(kind);
  follow('./rate_service');
  expect(QNetwork).toHaveBeenCalledTimes(kind === 'member' ? 1 : 0);
  become('member');
  setLoginModalVisible.mock.calls[0]?.[1]();
  jest.mocked(QNetwork).mock.calls[0]?.[2]?.({ data: { totes }, idCounter: 1 });
  expect(moves).toEqual([['open', 'RateService', { toteId }]]);
});

test.each([
  [['A', 'B'], 'B'],
  [['A', 'C'], 'A'],
  [[], undefined],
])('with code B received into the wallet %j, 去使用 takes %s', (codes, used) => {
  const toCode = (code: string) => ({ code, subscription_type_ids: [code] });
  follow(`${OWN}/promo/newyear_activity?promo_code=B`);
  jest.mocked(Mutate).mock.calls[0]?.[2]?.({
    data: answered({
      SavePromoCodeToWallet: { customer: { valid_promo_codes: codes.map(toCode) } },
    }),
  });
  const alert = rootStores.modalStore.children as { props: { other: [{ onClick(): void }] } };
  alert.props.other[0].onClick();
  const params = used ? [{ nowCoupon: toCode(used), ids: [used] }] : [];
  expect(moves).toEqual([['navigate', 'JoinMember', ...params]]);
});

test('a visitor receives the code once her number is bound, and only once', () => {
  become('visitor');
  follow(`${OWN}/promo/newyear_activity?promo_code=B`);
  become('unbound');
  setLoginModalVisible.mock.calls[0]?.[1]();
  expect(moves).toEqual([['open', 'BindPhone', { isLogin: true, onBound: expect.any(Function) }]]);
  expect(Mutate).not.toHaveBeenCalled();

  const [, , { onBound }] = moves[0] as [string, string, { onBound(): void }];
  onBound();
  onBound();
  expect(jest.mocked(Mutate).mock.calls.map(([, variables]) => variables)).toEqual([
    { input: { promo_code: 'B' } },
  ]);
});

test.each([
  ['已领取', true],
  [SIGNED_OUT_MESSAGE, false],
])(
  'a code that fails with %s, and is not in the wallet, shows a dialog: %s',
  async (message, isShown) => {
    rootStores.modalStore.hide();
    follow(`${OWN}/promo/newyear_activity?promo_code=B`);
    jest.mocked(Mutate).mock.calls[0]?.[3]?.(message);
    const wallet = answered({ me: { valid_promo_codes: [] } });
    jest.mocked(QNetwork).mock.calls[0]?.[2]?.({ data: wallet, idCounter: 1 });
    await settle();
    expect(rootStores.modalStore.modalVisible).toBe(isShown);
  },
);

test.each<[string, unknown[] | null]>([
  ['', null],
  ['?a=1', null],
  ['AboutUs', ['open', 'AboutUs']],
  ['Brand?brandId=3', ['open', 'Brand', { brandId: '3' }]],
  ['OnlyStyle?onRefreshSizeChart=1', ['open', 'OnlyStyle', {}]],
  ['root?screen=Home&params=x', ['open', 'root', {}]],
  ['Brands', ['open', 'Products', { screen: 'Brands' }]],
  ['AntiCheat', null],
  ['ToteReturnScheduledDone?toteId=1&return_warn=13800000000', null],
  [wrap('AntiCheat'), null],
  ['JoinMember?successRoute=AntiCheat&ids=3', ['open', 'JoinMember', { ids: '3' }]],
  ...['T恤//衬衫', '春装: 10:00开抢', 'New in: 10:00开抢', '2027'].map(
    (title): [string, unknown[]] => [
      `HybridCollctions?title=${title}`,
      ['open', 'HybridCollctions', { title }],
    ],
  ),
  ['RateTote?toteId=3007', ['open', 'RateTote', { toteId: 3007 }]],
  [`Video?url=${OWN}/a.mp4`, ['open', 'Video', { url: `${OWN}/a.mp4` }]],
  ...[
    'https://shop.test/a',
    'HTTP://shop.test',
    '//shop.test/a',
    '\\\\shop.test',
    ' https://shop.test',
    'https:shop.test',
    'data:image/png;base64,AA',
    'javascript: 春装()',
    '\u0001java\n\tscript:a()',
    '\u0001/\t/shop.test/a',
    `${OWN}@shop.test`,
  ].map((bannerUrl): [string, unknown[]] => [
    `Brand?brandId=3&bannerUrl=${bannerUrl}`,
    ['open', 'Brand', { brandId: '3' }],
  ]),
  [wrap(`${OWN}/faq`), ['open', 'Helper']],
  [
    wrap('https://shop.test/faq'),
    ['open', 'WebPage', { uri: 'https://shop.test/faq', isFromOutside: true }],
  ],
  [`${wrap('')}&url=%E8`, ['open', 'WebPage', { uri: `${wrap('')}&url=%E8`, isFromOutside: true }]],
  [
    'WebPage?uri=https://shop.test&title=a&isFromOutside=',
    ['open', 'WebPage', { uri: 'https://shop.test', title: 'a', isFromOutside: true }],
  ],
])('the deep link "%s"', (text, move) => {
  deeplinkRoute(text, navigation);
  expect(moves).toEqual(move ? [move] : []);
});

// biome-ignore format: one line a case
test.each<[Omit<Parameters<typeof openLink>[0], 'navigation'>, unknown[] | null]>([
  [{ url: null }, null],
  [{ url: '/' }, null],
  [{ url: 'soon', webLinksOnly: true }, null],
  [{ url: `${OWN}/faq` }, ['open', 'Helper']],
  [{ url: OWN, pageParams: { hideShareButton: true } }, ['navigate', 'WebPage', { uri: OWN, hideShareButton: true }]],
  [{ url: OWN, push: true }, ['push', 'WebPage', { uri: OWN }]],
])('a banner with %j', (options, move) => {
  openLink({ ...options, navigation });
  expect(moves).toEqual(move ? [move] : []);
});

describe('broken, nested, encoded and hostile links', () => {
  const DAMAGE: Record<string, (link: string) => string> = {
    'cut off in an escape': (link) => `${link}/%E8%A?btn=%&id=%zz&channel=%E0%A4%A`,
    'a query of separators': (link) => `${link}/1???&&==&=url=url=&#?`,
    'names of the prototype': (link) => `${link}/__proto__?__proto__=1&constructor=2&toString`,
    markup: (link) => `${link}/"><script>alert(1)</script>?btn=\${1}\u0000\ud800`,
    'very long': (link) => `${link}/${'衣/'.repeat(2000)}?${'a=1&'.repeat(2000)}`,
    'inside a script address': (link) => `javascript:location="${link}"`,
    'inside the query of another': (link) => `https://shop.test/?next=${link}?url=${link}`,
    'wrapped without encoding': (link) => `${wrap('')}&url=${link}/%`,
  };
  const HIDDEN: Record<string, (link: string) => string> = {
    'wrapped twice': (link) => wrap(wrap(link)),
    encoded: encodeURIComponent,
    'in capitals': (link) => link.toUpperCase(),
  };
  const links = injectFilterInterceptArray().map((keyword) => `https://${keyword}`);

  test.each(Object.entries({ ...DAMAGE, ...HIDDEN }))('%s', (name, damage) => {
    for (const link of links.map(damage)) {
      for (const route of [webPage, { name: 'WebPage' }, null]) {
        moves = [];
        const mayLoad = follow(link, { route });
        expect([link, mayLoad]).toEqual([link, name in HIDDEN]);
        expect(moves.length).toBeLessThanOrEqual(mayLoad ? 0 : 1);
        deeplinkRoute(link, navigation, route);
      }
    }
  });

  test.each([[''], [null], [undefined], [5], [{}]])('%j is no link', (url) => {
    expect(follow(url as string)).toBe(true);
    deeplinkRoute(url as string, navigation);
    expect(moves).toEqual([]);
  });
});
