/*
 * Table tests for the identity form's checks and for the steps that follow a binding. The second
 * table replaces the store, prompt, navigation and sender with fakes that write into one shared
 * list, so each row checks both which steps happen and in what order.
 */
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import type { Sender } from '@/common/requests/Sender';
import { rootStores } from '@/stores';
import { findIdentityMistake } from './findIdentityMistake';
import { followBinding } from './followBinding';

let steps: string[] = [];
/**
 * void drops the length that push returns. The mock prefix matters: jest lifts jest.mock above the
 * imports and lets a factory refer to outer variables only if their names begin that way.
 */
const mockStep = (step: string) => void steps.push(step);

// mockStep is called inside the inner arrow, hence only when a test runs, by which time it has
// been initialised.
jest.mock('@/stores/customer/storeCustomer', () => ({ storeCustomer: () => mockStep('store') }));
jest.mock('@/common/salesCode/showFillSalesCodeModal', () => ({
  showFillSalesCodeModal: () => mockStep('prompt'),
}));

/**
 * Passes every check as it stands, so each row below can break chosen fields and leave the rest
 * valid.
 */
const VALID = {
  name: '林晚晴',
  number: '440305199405180021',
  telephone: '13800000001',
  verificationCode: '1234',
};

// Some rows break two fields to pin the order of checks: an empty name with number '1' reports
// missing input, and a bad name with no code reports the format.
test.each([
  [{}, null],
  [{ name: '', number: '1' }, '请填写完全部信息'],
  [{ name: '林女士', verificationCode: '' }, '输入格式有误请重新填写'],
  [{ number: '440305199413180021' }, '输入格式有误请重新填写'],
  [{ telephone: '12800000001' }, '输入格式有误请重新填写'],
  [{ verificationCode: '' }, '请填写验证码'],
  [{ verificationCode: '123' }, '请输入正确的验证码'],
])('a proof with %j: %s', (changes, mistake) => {
  expect(findIdentityMistake({ ...VALID, ...changes })).toBe(mistake);
});

const asks = { popup_sales_code_form: true };
const bindTelephoneSuccess = ({ fillSalesCode }: { fillSalesCode: boolean }) =>
  mockStep(`callback ${fillSalesCode}`);

// biome-ignore format: a table
test.each([
  ['the profile', undefined, asks, null, ['prompt', 'back']],
  ['the profile, with a code bound', undefined, asks, 'MV5200', ['back']],
  ['the occasion plans', { isFromJionMemberList: true }, asks, null, ['back']],
  ['the home tab', { isLogin: true, bindTelephoneSuccess }, asks, null, ['back', 'callback true']],
  ['a link to the plans', { isLogin: true, routeName: 'JoinMemberList' }, {}, null, ['back', 'JoinMemberList']],
  ['the profile, with a card waiting', undefined, { auto_redeem_exchange_card: true }, null, ['store', 'CreateMember']],
])('a binding from %s', (_road, params, binding, raw_sales_code, expected) => {
  // The list is shared by all rows, so it is emptied before each one.
  steps = [];
  const customerBindSalesman = { salesman: { raw_sales_code } };
  // Writes to the real shared store. Each row sets the code anew, null included, so none inherits
  // the previous row's.
  Object.assign(rootStores.currentCustomerStore, { customerBindSalesman });
  const navigation = { navigate: mockStep, goBack: () => mockStep('back') };
  const sender = {
    isOpen: true,
    // Answers at once, inside the call, so 'store' and 'CreateMember' are already in the list when
    // expect runs without awaiting.
    query: (_query: never, _variables: never, sending: { onAnswer(data: object): void }) =>
      sending.onAnswer({ me: {} }),
  };
  followBinding(binding, params, navigation as unknown as AppNavigation, sender as unknown as Sender);
  expect(steps).toEqual(expected);
});
