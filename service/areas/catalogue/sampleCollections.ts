/*
 * Builds the sample collections, each a titled set of products with its pictures, from rows of
 * plain values. The small helpers select products by slot, colour, season or brand, and collection
 * turns a row into the full answer. Everything is made once at load, and the exported lists hold
 * the same objects as the single exports.
 */
import type { Answer } from '../../core/Answer';
import { ownAddress } from '../../core/ownAddress';
import type { ColorFamily } from '../../wardrobe/Design';
import { featuredBrands, largeBrand } from './sampleBrands';
import { accessories, clothes, inSlots, type Product, products } from './sampleProducts';
import { showcase } from './showcase';

export type TopicType =
  | 'fashion_single_product'
  | 'fashion_popular'
  | 'fashion_holiday'
  | 'fashion_brand'
  | 'fashion_styling';

/**
 * Products are narrowed to the shop's own full type, because the resolver filters and pages them
 * and needs more than the answer's fields.
 */
export type Collection = Omit<Answer<'BrowseCollection'>, 'products'> & {
  id: string;
  title: string;
  products: Product[];
  /** Null keeps it out of the list of topics. */
  topicType: TopicType | null;
};

/**
 * The order is that of the destructuring in collection.
 */
type Row = [id: number, title: string, subtitle: string, type: TopicType | null, Product[]];

/**
 * Fills in everything a collection needs from one row. The extras are spread last, so they
 * override any default, such as need_filters or the description made from the subtitle. Only a
 * collection with rules gets the activity picture.
 */
export function collection(
  [id, title, subtitle, topicType, pieces]: Row,
  extras: Partial<Collection> = {},
): Collection {
  // These variants put the commuters in the city and the holiday by the sea.
  const picture = (width: number, height: number, more = {}) =>
    showcase(pieces.length > 0 ? pieces : clothes, { width, height, variant: id + 2, ...more });
  // An empty collection borrows the clothes for its pictures, while its own products stay empty
  // and its count 0.
  return {
    __typename: 'BrowseCollection',
    id: String(id),
    title,
    sub_title: subtitle,
    full_description: `${subtitle}。搭配师从本季衣橱里挑出了这些单品，喜欢的就放进下一个衣箱吧。`,
    topicType,
    products: pieces,
    count: pieces.length,
    collection_type: 'products',
    sort_key: 'display_order',
    website_render_actions: [],
    need_filters: false,
    like_enable: false,
    cover_photo: { url: picture(332, 443, { title, subtitle }) },
    banner_photo_url: picture(600, 600, { title }),
    banner_photo_wide_banner_url: picture(750, 422, { title, subtitle }),
    portrait_photo_url: picture(900, 402, { title, subtitle }),
    product_hybrid_photo_url: picture(400, 790, { dusk: true }),
    ...(extras.rule_description && {
      activity_photo_url: picture(686, 892, { title, subtitle, rulesTab: true }),
    }),
    ...extras,
  };
}

/**
 * Searches clothes only, so an occasion that also suits accessories brings none of them in.
 */
const wear = (slots: string) => clothes.filter(inSlots(slots));
/**
 * Takes clothes of any of the given colour families.
 */
const inColors = (...colors: ColorFamily[]) =>
  clothes.filter(({ design }) => colors.includes(design.colorFamily));
/**
 * Matches one season exactly; pieces for the whole year have null and are not included.
 */
const inSeason = (wanted: Product['season']) => products.filter(({ season }) => season === wanted);
const by = (...brands: Product['brand'][]) =>
  products.filter(({ brand }) => brands.includes(brand));
/**
 * Replaces the default collection type "products". The title is encoded because it stands in a
 * query string, where Chinese characters or an ampersand would not survive as they are.
 */
export const linkTo = (title: string) => ({
  collection_type: 'link',
  link: ownAddress(`/promo/topic?title=${encodeURIComponent(title)}`),
});

/** Several pages long. */
export const filteredCollection = collection(
  [1, '通勤衣橱', '一周五天不重样', 'fashion_styling', wear('精英职场 优雅职场 年轻职场')],
  { need_filters: true },
);

export const likeableCollection = collection(
  [2, '一条连衣裙', '出门前最省心的答案', 'fashion_single_product', wear('连衣裙')],
  { like_enable: true },
);

/** The long-time sample customers have said that they like it. */
export const ratedCollection = collection(
  [3, '温柔针织', '把柔软穿在身上', 'fashion_single_product', wear('毛衫')],
  { like_enable: true },
);

/** Opens a web page. */
const linkCollection = collection(
  [4, '本周穿搭灵感', '搭配师的六个建议', 'fashion_styling', wear('都市简约')],
  { ...linkTo('本周穿搭灵感'), website_render_actions: ['remove_header'] },
);

/**
 * Searches all products instead of using wear, so hats and glasses can be among them. Its own full
 * description replaces the one built from the subtitle.
 */
const longDescriptionCollection = collection(
  [5, '去海边', '行李箱里的好天气', 'fashion_holiday', products.filter(inSlots('度假旅行'))],
  {
    full_description:
      '假期的快乐，从收拾行李的那一刻就开始了。一条会随风摆动的长裙，留给傍晚的沙滩；一件轻薄的上衣配短裤，' +
      '留给骑车环岛的早晨；再带上一顶宽檐草帽和一副墨镜，正午的阳光也不必躲。我们挑的都是不怕皱、干得快的面料，' +
      '颜色彼此都合得来，随手抓两件就是一身。旅行结束也不用操心清洗，把它们放回衣箱寄给我们就好，' +
      '你只需要留下照片，和被海风吹过的好心情。下一站去哪里，想好了吗？',
  },
);

/**
 * At most three pieces, the first ones in the catalogue's order.
 */
export const smallCollection = collection([
  6,
  '衣上东方',
  '今天穿汉服出门',
  'fashion_popular',
  wear('汉服').slice(0, 3),
]);

/**
 * Bags are accessories, which wear would not find.
 */
export const bagCollection = collection([
  7,
  '包袋图鉴',
  '装得下每一种日常',
  'fashion_single_product',
  accessories.filter(inSlots('包包')),
]);

// biome-ignore format: one line a collection
const PLAIN_TOPICS: Row[] = [
  [8, '青芜特辑', '耐看的日常衣装', 'fashion_brand', by(largeBrand)],
  [9, '奶油色系', '低饱和的温柔', 'fashion_popular', inColors('cream', 'white', 'brown')],
  [10, '雪国之旅', '暖和也可以很好看', 'fashion_holiday', inSeason('winter')],
  [11, '约会之夜', '心动从裙摆开始', 'fashion_styling', wear('都市浪漫')],
  [12, '衬衣百搭', '衣橱里的第一件', 'fashion_single_product', wear('衬衣')],
  [13, '深浅的蓝', '本季最安静的颜色', 'fashion_popular', inColors('blue')],
  [14, '人气品牌', '大家都在穿', 'fashion_brand', by(...featuredBrands)],
  [15, '春日野餐', '和花一起出门', 'fashion_holiday', inSeason('spring')],
  [16, '利落中性', '不费力的气场', 'fashion_styling', wear('摩登中性')],
  [17, '外套先行', '换季的第一层', 'fashion_single_product', wear('外套 西装外套')],
  [18, '一抹红', '点亮整个季节', 'fashion_popular', inColors('red', 'pink', 'orange')],
  [19, '小众设计师', '不撞衫的秘密', 'fashion_brand', products.filter(inSlots('小众设计'))],
  [20, '秋日漫游', '走进落叶的颜色', 'fashion_holiday', inSeason('fall')],
  [21, '晚宴时刻', '为重要的场合盛装', 'fashion_styling', products.filter(inSlots('高贵优雅'))],
  [22, '半裙的七天', '每天换一种心情', 'fashion_single_product', wear('半裙')],
  [23, '森林绿意', '把自然穿进城市', 'fashion_popular', inColors('green', 'yellow')],
  [24, '盛夏出逃', '清凉是第一要紧事', 'fashion_holiday', inSeason('summer')],
];

/**
 * Covers the case without products. Its null type keeps it out of the topics, but it can still be
 * opened by id.
 */
const emptyCollection = collection([30, '下一季预告', '新衣正在路上', null, []]);

/**
 * The rules as separate lines; the kind goes into the second one, so each activity names its own
 * goods.
 */
const activityRules = (kind: string) => [
  '1. 活动时间：本月1日至本月最后一天。',
  `2. 活动期间，把带有返现标签的${kind}加入衣箱并买下，即可获得标签所示的奖励金。`,
  '3. 奖励金在订单付款后3个工作日内到账，可用于续费会员或购买商品。',
  '4. 每件商品只返一次；订单退款时，已发放的奖励金将一并扣回。',
  '5. 如有疑问，请联系你的专属顾问。',
];

/**
 * Having rules is what makes collection add the tall activity picture with the rules tab.
 */
export const clothingActivity = collection(
  [31, '本月焕新季', '心动美衣，买下就返', null, clothes],
  {
    product_type: 'clothing',
    rule_description: activityRules('衣服'),
  },
);

export const accessoryActivity = collection(
  [32, '配饰点睛月', '小小一件，买下就返', null, accessories],
  { product_type: 'accessory', rule_description: activityRules('配饰') },
);

/** An activity with a wide banner only. */
export const specialActivity = collection([
  33,
  '浪漫礼遇',
  '送给自己的小心意',
  null,
  products.filter(inSlots('都市浪漫')),
]);

/**
 * The order here is the order of the topics, and so also decides which collections a look theme
 * follows. Plain topics whose id divides by three can be liked: 9, 12, 15, 18, 21 and 24.
 */
export const collections = [
  filteredCollection,
  likeableCollection,
  ratedCollection,
  linkCollection,
  longDescriptionCollection,
  smallCollection,
  bagCollection,
  ...PLAIN_TOPICS.map((row) => collection(row, { like_enable: row[0] % 3 === 0 })),
  emptyCollection,
  clothingActivity,
  accessoryActivity,
  specialActivity,
];

/** Those that are mixed into lists of products, in their turn. */
export const feedCollections = [
  filteredCollection,
  linkCollection,
  longDescriptionCollection,
  likeableCollection,
  ratedCollection,
];
