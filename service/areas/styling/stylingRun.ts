import type { Answer } from '../../core/Answer';
import { dateIn } from '../../core/dates';
import { nth } from '../../core/nth';
import { productPhoto } from '../../pictures/addresses';
import { darken } from '../../wardrobe/palette';
import { clothes, type Product } from '../catalogue/sampleProducts';
import type { Customer } from '../customers/sampleCustomers';
import { isRefused } from '../toteCart/isRefused';
import { neverWorn, type StylistAnswer } from './questionPages';
import { type Outfit, sampleOutfits } from './sampleOutfits';
import { lookCover, lookFilm, portrait } from './stylingPictures';

/** A garment as a piece of one look. */
export interface KeepUnit {
  id: string;
  product: Product;
}

const stylist = {
  nickname: '云舒',
  avatar_url: portrait('stylist'),
  portrait_url: portrait('stylist_standing'),
};

const NOTE = [
  '<p>你好呀，我是你的搭配师<strong>云舒</strong>。</p>',
  '<p>看完你的回答，我猜你想要的是&ldquo;上班得体，下班也不用换&rdquo;的衣服，所以这次挑的都是颜色柔和、剪裁利落的款式：</p>',
  '<ul><li>线条干净，显得比例更好；</li><li>面料舒服，从早穿到晚也不累；</li><li>你说不穿的，一件都没有放。</li></ul>',
  '<p>遇到喜欢的就点<strong>收藏</strong>，看完可以直接放进下一个衣箱。</p>',
].join('');

const REASONS: ((second: string) => string)[] = [
  (second) => `配上<strong>${second}</strong>，颜色一深一浅，通勤穿既精神又不费力。`,
  (second) => `周末和朋友见面，就搭<strong>${second}</strong>。线条放松一点，拍照也好看。`,
  (second) => `<strong>${second}</strong>能把比例拉长，再加一点小配饰，开会见客户都合适。`,
  (second) => `想换个心情，试试<strong>${second}</strong>。看着随意，其实每一件都在衬你的肤色。`,
];

/** With these garments once more, a run has 40 pages. */
const REPEATED = [0, 1, 3];

/** Whoever refuses so much that fewer are left gets others too. No looks were filmed of those. */
const LEAST_PICKS = 5;
const QUIET_COLOR = '#a08c72';

const isAccessory = ({ type }: Product) => type === 'Accessory';

function describeLook(outfit: Outfit, id: string) {
  const units = outfit.pieces.map((product, place): KeepUnit => ({ id: `${id}${place}`, product }));
  return {
    units,
    id,
    recommend_stylist: stylist,
    cover_photos: [{ id, image_url: lookCover(outfit) }],
    videos: [{ id, video_url: lookFilm(outfit) }],
    recommended_reason: `<p>${nth(REASONS, outfit.variant)(nth(outfit.pieces, 1).title)}</p>`,
    visual_keep_unit: units[0],
    assoc_visual_keep_units: units.slice(1),
  };
}

/** Garments are numbered from 11, their looks 111, 112 …, a look's pieces 1110, 1111 … */
export function makeStylingRun(customer: Customer, answers: StylistAnswer[], isLong: boolean) {
  const words = neverWorn(answers);
  const isWelcome = (product: Product) =>
    !isRefused(product, customer) && !words.some((word) => product.title.includes(word));
  const repeated = isLong ? REPEATED.map((place) => nth(sampleOutfits, place)) : [];
  const picks = [...sampleOutfits, ...repeated].filter(({ product }) => isWelcome(product));
  const isPicked = (product: Product) => picks.some((pick) => pick.product === product);
  const others = clothes
    .filter((product) => product.swappable && isWelcome(product) && !isPicked(product))
    .slice(0, Math.max(0, LEAST_PICKS - picks.length))
    .map((product) => ({ product, color: QUIET_COLOR, outfits: [] }));
  const entries = [...picks, ...others].map(({ product, color, outfits }, place) => {
    const id = String(11 + place);
    // A look can do without an accessory, not without a garment.
    const looks = outfits
      .filter(({ pieces }) => pieces.every((piece) => isAccessory(piece) || isWelcome(piece)))
      .map((outfit) => ({ ...outfit, pieces: outfit.pieces.filter(isWelcome) }))
      .map((outfit, turn) => describeLook(outfit, `${id}${turn + 1}`));
    return {
      id,
      product: { ...product, base_color: color, background_color: darken(color, 0.2) },
      close_up_photos: [{ id, image_url: productPhoto(product, 'front', 'giant') }],
      recommend_stylist: stylist,
      recommend_styling_product_unit_count: looks.length,
      recommend_styling_product_units: looks,
    } satisfies Answer<'RecommendStylingProduct'>;
  });

  return {
    id: '801',
    completed_on: dateIn(0),
    description: NOTE,
    first_viewed: true,
    recommend_stylist: stylist,
    recommend_styling_product_count: entries.length,
    recommend_styling_products: entries,
    recommend_styling_favorite: { count: 0, visual_keep_units: [] as KeepUnit[] },
  };
}

type StylingRun = ReturnType<typeof makeStylingRun>;

export const findKeepUnit = (run: StylingRun, unitId: unknown) =>
  run.recommend_styling_products
    .flatMap((entry) => entry.recommend_styling_product_units)
    .flatMap((look) => look.units)
    .find(({ id }) => id === unitId);
