/*
 * Holds the rules between a draft and the post that is sent: which products it names, whether it
 * may be submitted, and how stickers and style tags change. The functions leave their arguments as
 * they are and return new values, or the same list when a tag is refused. Their one side effect is
 * a toast, shown through the shared app store. On submit, the check comes before the input is
 * built, since the input takes photos as they are, even without an upload address.
 */
import type { VariablesOf } from 'gql.tada';
import compact from 'lodash/compact';
import partition from 'lodash/partition';
import uniqBy from 'lodash/uniqBy';
import type { MUTATION_CREATE_CUSTOMER_PHOTO } from '@/api/groups/customerPhotos';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import type { DraftPhoto, PostedItem, StyleTag, TaggedProduct } from './DraftPhoto';
import type { PostDraft } from './form/PostDraft';

const toast = (text: string) => rootStores.appStore.showToastWithOpacity(text);

/** Each product that has a sticker, once. */
export function getRelatedProducts(photos: readonly DraftPhoto[], leftOut?: Maybe<TaggedProduct>) {
  const products = photos.flatMap(({ stickers = [] }) => stickers.map(({ product }) => product));
  // The first sticker of a product decides its place in the list. With nothing left out, the id
  // compared is undefined, so each product that has an id stays.
  return uniqBy(products, 'id').filter(({ id }) => id !== leftOut?.id);
}

/** Clothing and accessories apart, beginning with the kind of the first. */
export function groupByKind(products: readonly TaggedProduct[]) {
  const isAccessory = (product?: TaggedProduct) => !!product?.category?.accessory;
  // A dress, a bag and a shirt come out as dress, shirt, bag, since order within a kind is kept.
  // An empty list stays empty.
  return partition(products, (product) => isAccessory(product) === isAccessory(products[0])).flat();
}

/** Tells her what is missing. Of an upload under way its tile tells. */
export function checkSubmit({ content, photos }: PostDraft): boolean {
  // Only the check trims: the draft's text is sent with its outer spaces.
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
    // Photos are matched by their local uri. One that was removed meanwhile isn't brought back,
    // and one that was added keeps its own stickers.
    const match = tagged.find(({ uri }) => uri === photo.uri);
    return match ? { ...photo, stickers: match.stickers } : photo;
  });
}

/** With a maximum of -1 there is no limit. */
export function updateSelectedStyleTags(tag: StyleTag, selected: readonly StyleTag[], most = 2) {
  const others = selected.filter(({ id }) => id !== tag.id);
  // A shorter list means that the tag was chosen, so this tap takes it off. It must come before
  // the limit, or nothing could be taken off a full choice.
  if (others.length < selected.length) return others;
  if (most === -1 || selected.length < most) return [...selected, tag];
  toast(`最多只能选择${most}个风格标签`);
  return selected;
}

export interface PostSubject {
  toteProduct?: PostedItem;
  toteProducts?: readonly PostedItem[];
}

function getProductReferences({ photos }: PostDraft, { toteProduct, toteProducts }: PostSubject) {
  // Without the tote's items the subject is ignored, and all products go by product id.
  const subject = toteProducts && toteProduct;
  const related = getRelatedProducts(photos, subject?.product).map(({ id }) => {
    const item = subject && toteProducts?.find(({ product }) => product?.id === id);
    return item ? { tote_product_id: String(item.id) } : { product_id: id };
  });
  return subject ? [{ tote_product_id: String(subject.id) }, ...related] : related;
}

type PostInput = VariablesOf<typeof MUTATION_CREATE_CUSTOMER_PHOTO>['input'];

/**
 * Each sticker's product is swapped for its id, while its place and degree go along. A photo that
 * was never tagged sends no stickers key at all.
 */
export const getCreateCustomerPhotoInput = (draft: PostDraft, subject: PostSubject): PostInput => ({
  content: draft.content,
  photos: draft.photos.map(({ width, height, upload_url, stickers }) => ({
    width,
    height,
    url: upload_url,
    ...(stickers && {
      stickers: stickers.map(({ product, ...place }) => ({ ...place, product_id: product.id })),
    }),
  })),
  products: getProductReferences(draft, subject),
  style_tag_ids: compact(draft.tags.map(({ id }) => id)),
  share_topic_id: draft.topicId,
});
