/*
 * Checks the card rules with tables of cases: which tip, status and slot badge a card gets, how a
 * discount is written and which pictures are chosen. The clock is frozen because newness depends
 * on the current time. labelsOf starts from a swappable product, so each case names only the
 * fields it is about.
 */
import type { CardProduct } from '@/stores/product/CardProduct';
import { getCardLabels, getCardPictures, getDiscountText } from './cardRules';

type Fields = Partial<CardProduct>;
type Options = Parameters<typeof getCardLabels>[1];

jest.useFakeTimers({ now: new Date('2024-03-15T12:00:00Z') });

const labelsOf = (fields: Fields, options: Options) =>
  getCardLabels({ swappable: true, ...fields }, options);

// Measured from the frozen noon, 47 h 59 min ago is still new and 48 h ago is not. A time slightly
// ahead also counts: 59 minutes passes, 60 does not.
test.each([
  ['2024-03-13T12:01:00Z', '刚刚上新'],
  ['2024-03-13T12:00:00Z', undefined],
  ['2024-03-15T12:59:00Z', '刚刚上新'],
  ['2024-03-15T13:00:00Z', undefined],
  [null, undefined],
])('a new arrival of %s has the tip %s', (activated_at, tip) => {
  expect(labelsOf({ activated_at }, { isNewArrival: true }).tip?.text).toBe(tip);
});

const NEW = { activated_at: '2024-03-15T08:00:00Z' };
const FALL = { season_sample: 'fall_sample' };
const OUT = { swappable: false };
const SEASONS = { isVisibleSeason: true };
const ARRIVALS = { isNewArrival: true };

// Each expected pair is the tip's text, then the status. An absent tip shows as undefined, an
// absent status as null.
test.each<[string, Fields, Options, (string | null | undefined)[]]>([
  ['no tip unless the list asks for it', { ...NEW, ...FALL }, {}, [undefined, null]],
  ['the season', FALL, SEASONS, ['秋季单品', null]],
  ['no unknown season', { season_sample: 'all' }, SEASONS, [undefined, null]],
  ['a status instead of the season', { ...FALL, ...OUT }, SEASONS, [undefined, '待返架']],
  [
    'newness before the season',
    { ...NEW, ...FALL },
    { ...SEASONS, ...ARRIVALS },
    ['刚刚上新', null],
  ],
  ['a visitor no status among new arrivals', { ...NEW, ...OUT }, ARRIVALS, ['刚刚上新', null]],
  [
    'a subscriber both',
    { ...NEW, ...OUT },
    { ...ARRIVALS, isSubscriber: true },
    ['刚刚上新', '待返架'],
  ],
])('a card shows %s', (_, fields, options, expected) => {
  const { tip, status } = labelsOf(fields, options);
  expect([tip?.text, status]).toEqual(expected);
});

test.each([
  [1, false, false],
  [2, false, true],
  [2, true, false],
])('%i slots, in the mall %s: badge %s', (tote_slot, isMall, expected) => {
  expect(labelsOf({ tote_slot }, { isMall }).showsSlots).toBe(expected);
});

// 56 / 80 * 10 is 7, written with its decimal as 7.0; 199 / 599 * 10 is about 3.32 and is rounded
// to 3.3. A zero or null price on either side gives no text.
test.each([
  [56, 80, '7.0折'],
  [199, 599, '3.3折'],
  [56, 0, undefined],
  [56, null, undefined],
  [0, 80, undefined],
])('¥%s instead of ¥%s is %s', (member_price, full_price, expected) => {
  expect(getDiscountText({ member_price, full_price })).toBe(expected);
});

const plain = [{ medium_url: '', giant_url: 'plain' }];
const coloured = [{ giant_url: 'coloured' }];

// An empty colour list falls back to the plain pictures, and two null lists give an empty array,
// so callers can index the result without a null check.
test.each([
  [plain, coloured, false, plain],
  [plain, coloured, true, coloured],
  [plain, [], true, plain],
  [null, null, true, []],
])('of %j and %j, colour wanted %s: %j', (photos, colourPhotos, wantsColour, expected) => {
  const product = { catalogue_photos: photos, catalogue_color_photos: colourPhotos };
  expect(getCardPictures(product, wantsColour)).toEqual(expected);
});
