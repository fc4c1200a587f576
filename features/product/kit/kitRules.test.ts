/*
 * Pins down the pure rules behind the product page's kit: texts, marked descriptions, photo
 * paging, feed lanes, the size table and gifts. Most cases are rows of a table, with inputs and
 * results squeezed into short strings so that a whole case reads at a glance. No component is
 * rendered and no store is set up.
 */
import type { GiftProduct, GiftSize } from '@/stores/orders/MallStore';
import { markDigests } from './description/markDigests';
import { getBubbleItem, getFeedLanes } from './feed/feedLanes';
import { findSameSize, getClaimButton } from './mall/giftRules';
import {
  describeDetailPhoto,
  getPagerUrl,
  getViewerPage,
  getViewerPlace,
  placeTip,
} from './photos/photoRules';
import { type BodyMeasures, getSizeTable, type MeasuredSize } from './sizes/getSizeTable';
import { getNewnessText } from './title/getNewnessText';

test.each([
  ['newness_9_5', '9.5新'],
  ['newness_9_0', '9.0新'],
  ['newness_', ''],
  [null, ''],
])('the grade %s reads "%s"', (newness, text) => {
  // A missing grade and one without digits both give an empty text, not a lone "新".
  expect(getNewnessText(newness)).toBe(text);
});

// Marked characters stand in brackets, "/" parts the rows, and "_" joins what isn't wrapped.
test.each<[description: string, digest: string, start: number, stop: number, drawn: string]>([
  ['柔软又亲肤', '软又', 1, 3, '柔[软][又]亲肤'],
  ['柔软又亲肤', '垂顺', 1, 3, '柔软又亲肤'],
  ['柔软又亲肤', '亲肤', 0, 1, '[柔]软又亲肤'],
  ['👗很显瘦', '显瘦', 2, 4, '👗很[显][瘦]'],
  ['👩🏻‍💼❤️好看', '好', 1, 3, '👩🏻‍💼[❤️][好]看'],
  ['好看\n好穿', '好穿', 3, 5, '好看/[好][穿]'],
  ['Mo&Co的裙，显瘦', '的裙', 5, 7, 'M_o_&_C_o[的][裙]_，显瘦'],
])('in %j the digest %s from %i to %i marks %s', (description, text, start, stop, drawn) => {
  // Positions count visible characters, so the woman with a briefcase is one place, though she is
  // made of several code points. The third case shows that the marks follow `start` and `stop`,
  // not where the digest's words stand; the second, that words absent from the description mark
  // nothing.
  const lines = markDigests(description, [{ text, start, stop }]).map((groups) =>
    groups
      .map((group) => group.map(({ text, isMarked }) => (isMarked ? `[${text}]` : text)).join('_'))
      .join(''),
  );
  expect(lines.join('/')).toBe(drawn);
});

describe('photos', () => {
  // biome-ignore format: one line a case
  test.each<[name: string, anchors: [x: number, y: number][], place: number, side: string]>([
    ['the topmost point', [[0.9, 0.8], [0.2, 0.1]], 1, 'right'],
    ['the first of two at one height', [[0.51, 0.3], [0.2, 0.3]], 0, 'left'],
    ['a point in the very middle', [[0.5, 0.3]], 0, 'right'],
  ])('the tip stands by %s', (_name, anchors, place, side) => {
    // Height decides first, and the earlier point wins a tie. The tip stands on the side with more
    // room: at 0.51 it goes left, at exactly 0.5 right.
    const stickers = anchors.map(([anchor_x, anchor_y]) => ({ id: null, anchor_x, anchor_y }));
    expect(placeTip(stickers)).toEqual({ sticker: stickers[place], side });
  });

  test.each<[group: 0 | 1, position: number, page: number]>([
    [0, 4, 4],
    [1, 0, 5],
    [1, 2, 7],
  ])('with five photos, group %i at %i is the page %i', (group, position, page) => {
    // Detail photos follow the catalogue photos, so group 1 at 2 is page 5 + 2 = 7. The next check
    // goes the way back, which keeps the two functions inverse to each other.
    expect(getViewerPage(group, position, 5)).toBe(page);
    expect(getViewerPlace(page, 5)).toEqual({ group, position });
  });

  test.each([
    [{ zoom_url: 'z', giant_url: 'giant_1' }, 'z'],
    [{ giant_url: 'a/giant_giant_1', medium_url: 'm' }, 'a/zoom_giant_1'],
    [{ medium_url: 'm' }, 'm'],
  ])('the pager shows %j as %s', (photo, url) => {
    // A zoom picture wins. Without one its address is derived from the giant one, even if a medium
    // one exists, and just the first "giant" is replaced.
    expect(getPagerUrl(photo)).toBe(url);
  });

  test('a detail photo is described by its part, its features and its attributes', () => {
    const photo = {
      product_part_name: '领口',
      product_detail_photo_attrs: [{ id: null, content: '平整' }],
      product_detail_photo_features: [{ id: null, content: '显瘦' }],
      product_detail_photo_categories: null,
    };
    // The order is fixed by the function, not by the fields of the photo, and the missing
    // categories leave no empty part behind.
    expect(describeDetailPhoto(photo)).toBe('领口  |  显瘦  |  平整');
  });
});

describe('the feed', () => {
  const TYPES: Record<string, string> = { f: 'favorite_stat', p: 'perfect_action', s: 'summary' };

  test.each([
    ['fpsssss', 0, 5],
    ['fsppss', 3, 3],
    ['fppss', 3, 0],
  ])('of the items %s, %i go to the ticker and %i rise', (letters, inTicker, inBubbles) => {
    // Each lane needs three items of its own. In "fpsssss" the two for the ticker are dropped;
    // they don't join the five bubbles.
    const { ticker, bubbles } = getFeedLanes(
      [...letters].map((type) => ({ type: TYPES[type] ?? null })),
    );
    expect([ticker.length, bubbles.length]).toEqual([inTicker, inBubbles]);
  });

  test.each([
    ['abc', 'abcabc'],
    ['abcd', 'abcdab'],
  ])('the bubbles %s come up as %s', (titles, order) => {
    const items = [...titles].map((title) => ({ title }));
    // Lists the three places of round 0, then those of round 1. With four items round 1 asks for
    // the indexes 3, 4 and 5, which wrap to 3, 0 and 1: "dab".
    const risen = [0, 1].flatMap((rise) => [0, 1, 2].map((at) => getBubbleItem(items, at, rise)));
    expect(risen.map((item) => item?.title).join('')).toBe(order);
  });
});

describe('the size table', () => {
  // The upper bound of 88.5 is expected as "88" in the table, while a plain measure such as the
  // inseam of 70.5 keeps its half. The bust of 90 itself doesn't appear, since bounds take its
  // place.
  const bust = { bust: 90, bust_min_tolerance: 84, bust_max_tolerance: 88.5 };
  const waist = { waist: 70, waist_min_tolerance: 64, waist_max_tolerance: 68 };
  const hip = { hip: 95, hips_min_tolerance: 90, hips_max_tolerance: 94 };

  // biome-ignore format: one line a case
  test.each<[name: string, sizes: MeasuredSize[], body: BodyMeasures, table: string[]]>([
    ['has no titles without a size', [], {}, ['']],
    ['leaves out what is empty or 0', [{ size_abbreviation: 'eu-36', shoulder: 0, inseam: 70.5 }], {}, ['尺码|内腿长', '欧码\n36|70.5']],
    ['keeps an empty place, and puts untitled values last', [{ ...waist, ...hip }, { ...bust, ...hip }], {}, ['腰围|臀围', '64-68|90-94', '|90-94|84-88']],
    ['marks a measure on a bound', [{ ...bust, ...waist, ...hip }], { bust_size_number: 84, waist_size: 69, hip_size_inches: 94 }, ['胸围|腰围|臀围', '84-88•|64-68|90-94•']],
    ['reckons her bust from her bra', [bust], { bra_size: 75, cup_size: 'B' }, ['胸围', '84-88•']],
    ['prefers the bust that she has told', [bust], { bust_size_number: 95, bra_size: 75, cup_size: 'B' }, ['胸围', '84-88']],
    ['does without missing bounds', [{ bust: 90, bust_max_tolerance: 88, waist: 70 }], { bust_size_number: 86 }, ['胸围|腰围', '88|-']],
  ])('%s', (_name, sizes, body, table) => {
    // A dot marks a cell that fits her. Both bounds belong to the range: 84 and 94 fit, but a
    // waist of 69 is past 68. With just an upper bound of 88 the cell shows that number and stays
    // unmarked even for 86.
    const { header, rows } = getSizeTable(sizes, body);
    expect([
      header.map(({ title }) => title).join('|'),
      ...rows.map((row) => row.map(({ text, fits }) => text + (fits ? '•' : '')).join('|')),
    ]).toEqual(table);
  });
});

describe('a gift', () => {
  test.each([
    [[false, false], true, '已领完', true],
    [[false, true], false, '未达到领取要求', true],
    [[false, true], true, '领这件', false],
  ])('in stock as %j, and earned: %s, reads %s', (stock, isEarned, title, disabled) => {
    // The rule reads nothing of a product but `swappable`, hence the cast. An exhausted gift is
    // reported as such even if she has earned it.
    const products = stock.map((swappable) => ({ swappable }) as GiftProduct);
    expect(getClaimButton({ products }, isEarned)).toEqual({ title, disabled });
  });

  test.each([
    ['M', 'other M'],
    ['L', undefined],
  ])('chosen in %s has the size %s in another colour', (size_abbreviation, id) => {
    // Sizes match by their abbreviation, not their id: "first" in M finds "other M", and L finds
    // nothing here.
    const other = { product_sizes: [{ id: 'other M', size_abbreviation: 'M' }] } as GiftProduct;
    expect(findSameSize(other, { id: 'first', size_abbreviation } as GiftSize)?.id).toBe(id);
  });
});
