import { rootStores } from '@/stores';
import type { DraftPhoto } from './DraftPhoto';
import {
  checkSubmit,
  getCreateCustomerPhotoInput,
  readEditedText,
  updateSelectedStyleTags,
  updateStickers,
} from './postRules';
import { stickerAtCentre } from './tagging/taggingRules';

const { appStore } = rootStores;
const uploaded: DraftPhoto = { uri: 'a', upload_url: 'cdn/a' };
const tagged = (...ids: string[]) => ({
  ...uploaded,
  stickers: ids.map((id) => stickerAtCentre({ id })),
});

jest.useFakeTimers();
beforeEach(() => {
  appStore.toastMessage = null;
});

test.each([
  ['', [], false, '请填写晒单内容'],
  ['一二三四五', [uploaded], false, '需要超过6个字'],
  ['      ', [uploaded], false, '请填写晒单内容'],
  ['一二三四五六', [], false, '请先上传至少一张图片'],
  ['一二三四五六', [uploaded, { uri: 'b' }], false, undefined],
  ['一二三四五六', [uploaded], true, undefined],
])('the check of "%s" with %j', (content, photos, passes, toast) => {
  expect([checkSubmit(content, photos), appStore.toastMessage?.text]).toEqual([passes, toast]);
});

const item = (id: number) => ({ id, product: { id: `p${id}` } });
const ofTote = { toteProduct: item(1), toteProducts: [item(1), item(2)] };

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
])('the products of a post with %s', (_, subject, customerPhotos, products) => {
  const post = { content: '', topicId: null, tags: [], customerPhotos, ...subject };
  expect(getCreateCustomerPhotoInput(post).products).toEqual(products);
});

test('stickers that come back keep the order and an address that arrived meanwhile', () => {
  const { stickers } = tagged('p1');
  const merged = updateStickers(
    [{ uri: 'gone' }, { uri: 'a', stickers }],
    [{ uri: 'b' }, uploaded],
  );
  expect(merged).toEqual([{ uri: 'b' }, { ...uploaded, stickers }]);
});

test.each([
  ['3', 2, ['1', '2'], '最多只能选择2个风格标签'],
  ['1', 2, ['2'], undefined],
  ['3', -1, ['1', '2', '3'], undefined],
])('with two tags chosen, a tap on tag %s at a limit of %s', (tapped, most, ids, toast) => {
  const tag = (id: string) => ({ id, name: id });
  const chosen = updateSelectedStyleTags(tag(tapped), [tag('1'), tag('2')], most);
  expect([chosen, appStore.toastMessage?.text]).toEqual([ids.map(tag), toast]);
});

test.each([
  ['好', '#话题#好看', '好看', true],
  ['好看', '真#话题#好看', '真好看', true],
  ['', '#话题', '', false],
  ['今天好看', '#话#今天好看', '今天好看', false],
  ['昨天', '今', '今', false],
  ['昨天', `首${'好'.repeat(122)}`, `首${'好'.repeat(119)}`, false],
])('after #话题# and the words "%s" the text "%s"', (words, text, content, keepsTopic) => {
  expect(readEditedText(text, '#话题#', words)).toEqual({ content, keepsTopic });
});
