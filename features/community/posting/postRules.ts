import compact from 'lodash/compact';
import partition from 'lodash/partition';
import uniqBy from 'lodash/uniqBy';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import type { DraftPhoto, PostedItem, StyleTag, TaggedProduct } from './DraftPhoto';

const toast = (text: string) => rootStores.appStore.showToastWithOpacity(text);

/** Each product that has a sticker, once. */
export function getRelatedProducts(photos: readonly DraftPhoto[], leftOut?: Maybe<TaggedProduct>) {
  const products = photos.flatMap(({ stickers = [] }) => stickers.map(({ product }) => product));
  return uniqBy(products, 'id').filter(({ id }) => id !== leftOut?.id);
}

/** Clothing and accessories apart, beginning with the kind of the first. */
export function groupByKind(products: readonly TaggedProduct[]) {
  const isAccessory = (product?: TaggedProduct) => !!product?.category?.accessory;
  return partition(products, (product) => isAccessory(product) === isAccessory(products[0])).flat();
}

/** Tells her what is missing. Of an upload under way its tile tells. */
export function checkSubmit(content: string, photos: readonly DraftPhoto[]): boolean {
  const { length } = content.trim();
  if (!length) toast('请填写晒单内容');
  else if (length < 6) toast('需要超过6个字');
  else if (photos.length === 0) toast('请先上传至少一张图片');
  else return photos.every(({ upload_url }) => upload_url);
  return false;
}

/** Takes only the stickers from the tagged photos: an upload may have ended meanwhile. */
export function updateStickers(tagged: readonly DraftPhoto[], photos: readonly DraftPhoto[]) {
  return photos.map((photo) => {
    const match = tagged.find(({ uri }) => uri === photo.uri);
    return match ? { ...photo, stickers: match.stickers } : photo;
  });
}

/** With a maximum of -1 there is no limit. */
export function updateSelectedStyleTags(tag: StyleTag, selected: readonly StyleTag[], most = 2) {
  const others = selected.filter(({ id }) => id !== tag.id);
  if (others.length < selected.length) return others;
  if (most === -1 || selected.length < most) return [...selected, tag];
  toast(`最多只能选择${most}个风格标签`);
  return selected;
}

export const MAX_LENGTH = 120;

/**
 * What an edit leaves of a box that held the topic's title and then her words. She may type in front
 * of it. Once a part of the title is gone, the rest of it goes too.
 */
export function readEditedText(text: string, title: string, words: string) {
  if (text.includes(title)) return { content: text.replace(title, ''), keepsTopic: true };
  const before = title + words;
  let start = 0;
  while (start < text.length && text[start] === before[start]) start++;
  let kept = 0;
  while (kept < text.length - start && text.at(-1 - kept) === before.at(-1 - kept)) kept++;
  const typed = text.slice(start, text.length - kept);
  const content = typed + words.slice(Math.max(0, words.length - kept));
  return { content: content.slice(0, MAX_LENGTH), keepsTopic: false };
}

export interface PostSubject {
  toteProduct?: PostedItem;
  toteProducts?: readonly PostedItem[];
}

interface WrittenPost extends PostSubject {
  content: string;
  topicId: string | null;
  tags: readonly StyleTag[];
  customerPhotos: readonly DraftPhoto[];
}

function getProductReferences({ customerPhotos, toteProduct, toteProducts }: WrittenPost) {
  const subject = toteProducts && toteProduct;
  const related = getRelatedProducts(customerPhotos, subject?.product).map(({ id }) => {
    const item = subject && toteProducts?.find(({ product }) => product?.id === id);
    return item ? { tote_product_id: String(item.id) } : { product_id: id };
  });
  return subject ? [{ tote_product_id: String(subject.id) }, ...related] : related;
}

export const getCreateCustomerPhotoInput = (post: WrittenPost) => ({
  content: post.content,
  photos: post.customerPhotos.map(({ width, height, upload_url, stickers }) => ({
    width,
    height,
    url: upload_url,
    ...(stickers && {
      stickers: stickers.map(({ product, ...place }) => ({ ...place, product_id: product.id })),
    }),
  })),
  products: getProductReferences(post),
  style_tag_ids: compact(post.tags.map(({ id }) => id)),
  share_topic_id: post.topicId,
});
