/*
 * Checks how a birthday becomes wheel labels and goes back to the service, when it is locked, and
 * which tip it gets. The tests share the real stores, so those about the lock and the tip first
 * write the state they rely on. The request function is mocked, which lets the last test choose
 * the service's answer.
 */
import { ask } from '@/common/requests/ask';
import { rootStores } from '@/stores';
import type { BirthdaySummary } from '@/stores/customer/CustomerRecord';
import { fromBirthdayLabels, toBirthdayLabels } from './birthdayLabels';
import { getBirthdayTip, isBirthdayLocked } from './birthdayRules';
import { loadBirthdaySummary } from './birthdaySummary';

jest.mock('@/common/requests/ask');

const { currentCustomerStore, panelStore } = rootStores;

const DAY = '1990-03-05';
const OTHER_DAY = '1991-07-20';
const SURPRISE = '请填写正确生日日期，可能有小惊喜哦～';
const MISMATCH = '与身份证日期不一致，请填写正确日期';

/**
 * Lays the given fields over an unlocked birthday without an identity card, so a case names just
 * what differs. The whole summary is replaced, so nothing of an earlier case stays in it.
 */
function hold(summary: Partial<BirthdaySummary>) {
  const usual = { state: 'present', birthday: DAY, id_birthday: null, dot_hinted: false };
  currentCustomerStore.birthdaySummary = { ...usual, ...summary };
}

// The time must not move the day: 23:30 on 25 December still reads as the 25th. Text that is no
// date gives no labels, which join to an empty string.
test.each([
  ['1990-05-03', '1990年5月3日'],
  ['1990-05-03T00:00:00.000Z', '1990年5月3日'],
  ['2001-12-25T23:30:00', '2001年12月25日'],
  ['never', ''],
  [null, ''],
])('the birthday %s reads "%s"', (birthday, text) => {
  expect(toBirthdayLabels(birthday).join('')).toBe(text);
});

test('labels are sent as midnight UTC', () => {
  expect(fromBirthdayLabels(['1990年', '5月', '3日'])).toBe('1990-05-03T00:00:00.000Z');
});

// The card's day 1990-3-5 lacks its zeros and still matches 1990-03-05, because both are formatted
// before they are compared. The state `modified` locks without any card.
test.each([
  [{ state: 'blank', birthday: null }, false],
  [{ id_birthday: OTHER_DAY }, false],
  [{ id_birthday: '1990-3-5' }, true],
  [{ state: 'modified' }, true],
])('with %j her birthday is locked: %s', (summary, isLocked) => {
  hold(summary);
  expect(isBirthdayLocked()).toBe(isLocked);
});

// biome-ignore format: a table
test.each([
  ['before any birthday wheel', { id_birthday: OTHER_DAY }, { pickerType: null }, undefined],
  ['on the wheel without a birthday', { birthday: null }, { pickerVisible: true }, SURPRISE],
  ['on the wheel as a member', { id_birthday: OTHER_DAY }, { pickerVisible: true, isSubscriber: true }, SURPRISE],
  ['on the wheel without a plan', { id_birthday: OTHER_DAY }, { pickerVisible: true }, MISMATCH],
  ['after the wheel', { id_birthday: OTHER_DAY }, { isSubscriber: true }, MISMATCH],
  ['without an identity card', {}, {}, undefined],
  ['when it is locked', { id_birthday: OTHER_DAY, state: 'modified' }, {}, undefined],
  ["once she chose her card's day", { id_birthday: OTHER_DAY }, { labels: ['1991年', '7月', '20日'] }, undefined],
])('the tip %s', (_name, summary, given: { isSubscriber?: boolean; labels?: string[]; pickerType?: null; pickerVisible?: boolean }, tip) => {
  // Whatever is left in `wheel` goes over the defaults of a birthday wheel that is closed.
  const { isSubscriber = false, labels, ...wheel } = given;
  hold(summary);
  currentCustomerStore.isSubscriber = isSubscriber;
  Object.assign(panelStore, { pickerType: 'birthday', pickerVisible: false, ...wheel });
  expect(getBirthdayTip(labels)).toBe(tip);
});

// With a null style there is no summary to store, so the held one must stay. Its state `modified`
// keeps the lock; the blank default would lift it.
test('an answer without a summary leaves her birthday locked', async () => {
  hold({ state: 'modified' });
  currentCustomerStore.id = '5';
  jest.mocked(ask).mockResolvedValue({ me: { style: null } });
  await loadBirthdaySummary();
  expect(isBirthdayLocked()).toBe(true);
});
