/*
 * Turns a wardrobe design into a full product, with its sizes, season, occasions, prices, photos
 * and availability. Makers of single parts work from the id and the design, and makeProduct joins
 * their results. Variety comes from chance, called with the product id and a word for the trait,
 * and from the product's place in the catalogue. Low ids are exempt from everything that would
 * make a product or a size unavailable.
 */
import sortBy from 'lodash/sortBy';
import type { Answer } from '../../core/Answer';
import { chance } from '../../core/chance';
import { nth } from '../../core/nth';
import { feedIcon, productPhoto } from '../../pictures/addresses';
import type { Design } from '../../wardrobe/Design';
import { measureSize } from '../product/measureSize';
import { type Brand, brandAt } from './sampleBrands';
import { categorySlots, homeOccasionSlots, slotIds, slotName } from './searchSlots';
import type { Season } from './seasons';

export type Product = Answer<'Product'> & {
  id: string;
  title: string;
  code: string;
  type: 'Clothing' | 'Accessory';
  brand: Brand;
  swappable: boolean;
  product_sizes: Answer<'ProductSize'>[];
  design: Design;
  /** Every search slot that finds it: category, style and occasions. */
  slotIds: number[];
  /** Null for what suits the whole year. */
  season: Season | null;
  /** The hours since it came into the shop. */
  ageInHours: number;
  /** From 0 to 1. */
  popularity: number;
  /**
   * True for all staples, and for others when their chance is below 0.7.
   */
  isInMall: boolean;
};

/** The sample customers' carts, totes and orders hold these, so every size is in stock. */
const isStaple = (id: string) => Number(id) <= 116;

/** The shop's own pieces have a brand's name, but no id and no brand page. */
const isOwnLabel = (id: string) => Number(id) % 45 === 0;

/** The app prints a name that it has no label for as it is, so each must read well. */
const SIZES = Object.entries({
  XS: 'X-Small',
  S: 'Small',
  M: 'Medium',
  L: 'Large',
  XL: 'X-Large',
  XXL: 'XX-Large',
  XXXL: 'XXXL',
}).map(([abbreviation, name], index) => ({ id: String(index + 1), name, abbreviation }));
/** Some garments are cut in a foreign system. Its codes, from XS on, by the end of the id. */
const FOREIGN_SIZES: Record<number, typeof SIZES> = Object.fromEntries(
  Object.entries({
    21: 'eu-34 eu-36 eu-38 eu-40 eu-42',
    32: 'us-xs us-s us-m us-l us-xl',
    37: 'uk-6 uk-8 uk-10 uk-12 uk-14',
  }).map(([end, codes]) => [
    end,
    codes.split(' ').map((abbreviation, step) => ({
      ...nth(SIZES, step),
      id: `${end}${step + 1}`,
      abbreviation,
    })),
  ]),
);
/**
 * Its id ends in 9, a digit that no letter size or foreign size ends in.
 */
const ONE_SIZE = { id: '9', name: 'OS', abbreviation: 'OS' };
/**
 * An index into SIZES, counted from XS as 0. One-size pieces are measured as this size.
 */
const MEDIUM = 2;
/** They fit several sizes, counted from XS. The app calls the larger one "3XL及以上". */
const WIDE_SIZES: Record<string, [from: number, to: number]> = { OS: [1, 3], XXXL: [6, 10] };
const ONE_SIZE_STYLES = slotIds('开衫 马甲');
/**
 * A product in one of these slots takes two places in a tote instead of one.
 */
const BULKY_SLOTS = slotIds('风衣 大衣 羽绒服 套装 汉服');

/** The occasions that a category can suit. A product gets some of them. */
const OCCASIONS: Record<string, string> = {
  连衣裙: '优雅职场 都市浪漫 高贵优雅 度假旅行',
  衬衣: '精英职场 优雅职场 年轻职场 都市简约',
  西装外套: '精英职场 摩登中性 年轻职场',
  套装: '精英职场 优雅职场 高贵优雅',
  上衣: '休闲潮流 都市简约 度假旅行 小众设计',
  半裙: '优雅职场 年轻职场 都市浪漫 小众设计',
  短裤: '休闲潮流 度假旅行',
  裤子: '精英职场 摩登中性 都市简约 休闲潮流',
  外套: '摩登中性 都市简约 休闲潮流 高贵优雅',
  毛衫: '年轻职场 都市浪漫 都市简约 休闲潮流',
  汉服: '小众设计 高贵优雅',
  帽饰: '度假旅行 休闲潮流 小众设计',
  眼镜: '度假旅行 摩登中性 休闲潮流',
  包包: '精英职场 优雅职场 年轻职场 都市简约',
};
/**
 * Used when neither the title nor the category's own entry decides.
 */
const OTHER_OCCASIONS = '优雅职场 都市浪漫 高贵优雅 小众设计 都市简约';

/** These words in a title tell more than the category. */
const TELLING_WORDS: [RegExp, string][] = [
  [/礼服|鱼尾/, '高贵优雅 都市浪漫'],
  [/度假|吊带|挂脖/, '度假旅行 都市浪漫'],
  [/通勤/, '精英职场 优雅职场'],
];

/**
 * Picks at most two fitting occasions for a product and returns their slot ids, together with the
 * ids of the home page slots of the same names.
 */
function occasionsOf(id: string, { title, slotId }: Design): number[] {
  // The first matching row wins, so a title with both 礼服 and 吊带 gets the occasions of 礼服.
  const [, told] = TELLING_WORDS.find(([words]) => words.test(title)) ?? [];
  const fitting = (told ?? OCCASIONS[slotName(slotId) ?? ''] ?? OTHER_OCCASIONS).split(' ');
  const names = sortBy(fitting, (name) => chance(id, name)).slice(0, 2);
  const onHome = homeOccasionSlots.filter(({ name }) => names.includes(name));
  return [...slotIds(names.join(' ')), ...onHome.map((slot) => slot.id)];
}

/**
 * A design for both cold and warm weather suits the whole year. Otherwise mild weather leaves two
 * seasons open and chance picks one: cold and mild with 0.3 gives fall, with 0.7 winter. A design
 * that is neither cold nor warm gets spring or fall.
 */
function seasonOf(id: string, { temperatures }: Design): Season | null {
  const [isCold, isMild, isWarm] = (['cold', 'mild', 'warm'] as const).map((temperature) =>
    temperatures.includes(temperature),
  );
  const isEarlier = chance(id, 'season') < 0.5;
  if (isCold && isWarm) return null;
  if (isCold) return isMild && isEarlier ? 'fall' : 'winter';
  if (isWarm) return isMild && isEarlier ? 'spring' : 'summer';
  return isEarlier ? 'spring' : 'fall';
}

/**
 * Chooses the size range, one size, a foreign system or letters in that order, then marks what is
 * sold out and measures each size.
 */
function sizesOf(id: string, design: Design, isClothing: boolean, isRentable: boolean) {
  const isOneSize = !isClothing || design.styleSlotIds.some((of) => ONE_SIZE_STYLES.includes(of));
  // Five to seven sizes: a chance of 0.4 gives 5 + 1 = 6, so XS to XXL.
  const letterSizes = SIZES.slice(0, 5 + Math.floor(chance(id, 'sizes') * 3));
  const sizes = isOneSize ? [ONE_SIZE] : (FOREIGN_SIZES[Number(id) % 100] ?? letterSizes);
  // The first size in chance order is left out of the scarce ones, so a rentable product keeps at
  // least one size in stock. Up to two of the rest are sold out.
  const [, ...scarce] = sortBy(sizes, (size) => chance(id, size.id));
  const soldOut = isStaple(id) ? [] : scarce.slice(0, 2);
  // Only the last digit of the size's id is added, which is unique within one product. Product
  // 121, if cut in foreign sizes, has the ids 1211 to 1215.
  return sizes.map((size, step) => ({
    ...measureSize(design, isOneSize ? MEDIUM : step, WIDE_SIZES[size.abbreviation]),
    id: `${id}${size.id.at(-1)}`,
    size,
    size_abbreviation: size.abbreviation,
    swappable: isRentable && !soldOut.includes(size),
  }));
}

export function feedStatsOf(popularity: number) {
  // Popularity 0.5 gives 240 fans, and the shift by 3 divides by eight and rounds down, so 30
  // perfect scores.
  const fans = Math.round(popularity * 480);
  return [
    { type: 'favorite_stat', icon_url: feedIcon('heart'), title: `${fans}人已收藏` },
    { type: 'perfect_stat', icon_url: feedIcon('star'), title: `${fans >> 3}人给了满分` },
  ];
}

function feedOf(id: string, popularity: number): Answer<'FeedItem'>[] {
  const labels = [
    ...feedStatsOf(popularity),
    { type: 'feedback_summary', icon_url: feedIcon('hot'), title: '本周热租单品' },
    { type: 'description_summary', icon_url: feedIcon('leaf'), title: '实物很有质感' },
  ];
  // Products with a chance of 0.45 or more get no labels. The others keep each label by its own
  // chance, and may still end up with none.
  return chance(id, 'feed') < 0.45 ? labels.filter(({ type }) => chance(id, type) < 0.6) : [];
}

/**
 * Spreads the exceptions evenly over the catalogue: places 12, 49, 86 are coming, 22, 63 are
 * disabled, and 7, 24, 41 are merely out of stock. Staples are none of these.
 */
function availabilityAt(id: string, place: number) {
  const every = (count: number, first: number) => !isStaple(id) && place % count === first;
  const [isComing, disabled] = [every(37, 12), every(41, 22)];
  return {
    state: isComing ? 'future_active' : 'active',
    disabled,
    swappable: !isComing && !disabled && !every(17, 7),
  };
}

/** All that the shop knows of a design. `place` counts from the newest product. */
export function makeProduct(id: string, design: Design, place: number): Product {
  const category = categorySlots.find((slot) => slot.id === design.slotId);
  // The type, the code and the sizes all depend on the category, so a design without one stops
  // here.
  if (!category) throw new Error(`${design.title} has no category.`);
  const { clothing, slug } = category;
  const ownSlotIds = [design.slotId, ...design.styleSlotIds];
  const availability = availabilityAt(id, place);
  const season = seasonOf(id, design);
  const popularity = chance(id, 'popularity');
  // Binds the product, so that the calls below give just a view and a size.
  const photo = productPhoto.bind(null, { id, design });
  // About five percent of the price, in tens and never under 10: a price of 1000 gives 50, and 90
  // rounds to 0 and is raised to 10.
  const rebate = Math.max(10, Math.round(design.price / 200) * 10);

  // A later place means an older product: place 0 is 2 hours old, place 10 is 52. Own-label pieces
  // get a copy of the brand with a changed id and name, which leaves the shared brand as it is.
  return {
    id,
    design,
    title: design.title,
    code: `${clothing ? 'C' : 'A'}${id.padStart(5, '0')}`,
    type: clothing ? 'Clothing' : 'Accessory',
    category: { id: String(category.id), name: slug, clothing, accessory: !clothing },
    brand: isOwnLabel(id) ? { ...brandAt(place), id: '', name: '米沃甄选' } : brandAt(place),
    slotIds: [...ownSlotIds, ...occasionsOf(id, design)],
    season,
    season_sample: season && `${season}_sample`,
    ageInHours: 2 + place * 5,
    popularity,
    isInMall: isStaple(id) || chance(id, 'mall') < 0.7,
    ...availability,
    product_sizes: sizesOf(id, design, clothing, availability.swappable),
    tote_slot: ownSlotIds.some((slotId) => BULKY_SLOTS.includes(slotId)) ? 2 : 1,
    full_price: design.price,
    member_price: Math.round(design.price * 0.6),
    forecast_price: chance(id, 'forecast') < 0.25 ? Math.round(design.price * 0.5) : null,
    rebate_text: chance(id, 'rebate') < 0.85 ? `买下返${rebate}元` : null,
    catalogue_photos: (['front', 'detail', 'figure'] as const).map((view, index) => ({
      id: `${id}${index}`,
      medium_url: photo(view, 'medium'),
      giant_url: photo(view, 'giant'),
      zoom_url: photo(view, 'zoom'),
      ...(view === 'front' && { frontOf: { id, design } }),
    })),
    hanging_photos: [{ medium_url: photo('front', 'medium') }],
    catalogue_color_photos: [],
    look_photo: { url: photo('cutout', 'giant') },
    look_main_photo_v2: photo('figure', 'giant'),
    feed: { items: feedOf(id, popularity) },
    parts: [],
  };
}
