/*
 * Exercises the posting rules with small drafts built from plain objects, and reads their side
 * effect, the toast, from the shared app store. That store outlives a single test, so the toast is
 * cleared before each case; otherwise the message of one row could pass for that of the next.
 * Products are told apart by id alone.
 */
import { rootStores } from '@/stores';
import type { DraftPhoto } from './DraftPhoto';
import { PostDraft } from './form/PostDraft';
import {
  checkSubmit,
  getCreateCustomerPhotoInput,
  updateSelectedStyleTags,
  updateStickers,
} from './postRules';
import { stickerAtCentre } from './tagging/taggingRules';

const { appStore } = rootStores;
const draftWith = (fields: Partial<PostDraft>) => Object.assign(new PostDraft(), fields);
const uploaded: DraftPhoto = { uri: 'a', upload_url: 'cdn/a' };
const tagged = (...ids: string[]) => ({
  ...uploaded,
  stickers: ids.map((id) => stickerAtCentre({ id })),
});

jest.useFakeTimers();
beforeEach(() => {
  appStore.toastMessage = null;
});

// Six spaces count as empty, because the length is taken after trimming. The row with photo b has
// no upload address for it, so the check fails without a toast.
test.each([
  ['', [], false, '请填写晒单内容'],
  ['一二三四五', [uploaded], false, '需要超过6个字'],
  ['      ', [uploaded], false, '请填写晒单内容'],
  ['一二三四五六', [], false, '请先上传至少一张图片'],
  ['一二三四五六', [uploaded, { uri: 'b' }], false, undefined],
  ['一二三四五六', [uploaded], true, undefined],
])('the check of "%s" with %j', (content, photos, passes, toast) => {
  const hasPassed = checkSubmit(draftWith({ content, photos }));
  expect([hasPassed, appStore.toastMessage?.text]).toEqual([passes, toast]);
});

/**
 * The item's id is a number and its product's is text, so the expected rows show which of the two
 * was sent.
 */
const item = (id: number) => ({ id, product: { id: `p${id}` } });
const ofTote = { toteProduct: item(1), toteProducts: [item(1), item(2)] };

// In the last row p1 is the subject and goes first as tote item 1. p9 isn't in the tote, so it
// goes by product id, and once although two photos have it. p2 is found as tote item 2.
test.each([
  ['no tote and no stickers', {}, [uploaded], []],
  ['a tote and no stickers', ofTote, [uploaded], [{ tote_product_id: '1' }]],
  ['no tote', {}, [tagged('p2'), tagged('p1', 'p2')], [{ product_id: 'p2' }, { product_id: 'p1' }]],
  [
    'a tote and a product from the search',
    ofTote,
    [tagged('p9', 'p1'), tagged('p2', 'p9')],
    [{ tote_product_id: '1' }, { product_id: 'p9' }, { tote_product_id: '2' }],
  ],
])('the products of a post with %s', (_, subject, photos, products) => {
  const { products: sent } = getCreateCustomerPhotoInput(draftWith({ photos }), subject);
  expect(sent).toEqual(products);
});

test('stickers that come back keep the order and an address that arrived meanwhile', () => {
  const { stickers } = tagged('p1');
  const merged = updateStickers(
    [{ uri: 'gone' }, { uri: 'a', stickers }],
    [{ uri: 'b' }, uploaded],
  );
  expect(merged).toEqual([{ uri: 'b' }, { ...uploaded, stickers }]);
});

// Tag 1 is chosen already, so a tap takes it off even at the limit, without a toast.
test.each([
  ['3', 2, ['1', '2'], '最多只能选择2个风格标签'],
  ['1', 2, ['2'], undefined],
  ['3', -1, ['1', '2', '3'], undefined],
])('with two tags chosen, a tap on tag %s at a limit of %s', (tapped, most, ids, toast) => {
  const tag = (id: string) => ({ id, name: id });
  const chosen = updateSelectedStyleTags(tag(tapped), [tag('1'), tag('2')], most);
  expect([chosen, appStore.toastMessage?.text]).toEqual([ids.map(tag), toast]);
});
