import compact from 'lodash/compact';
import uniq from 'lodash/uniq';
import type { Answer } from '../../core/Answer';
import type { Area } from '../../core/Area';
import { type Paging, pageOf } from '../../core/pageOf';
import type { ColorFamily } from '../../wardrobe/Design';
import { allows } from '../listing/filterProducts';
import { keepApart } from '../listing/keepApart';
import { type Product, productsOf } from './sampleProducts';
import { slotName } from './searchSlots';

const HOT_SEARCHES = '连衣裙 衬衣 青芜 风衣 半裙 羊毛 西装外套 度假 包包 真丝 耳环 汉服'.split(' ');

const PRODUCT_CODE = /^[AC]\d{5}$/i;

// biome-ignore format: a few colours a line
const COLOR_NAMES: Record<ColorFamily, string> = {
  black: '黑色', gray: '灰色', white: '白色', cream: '米色', brown: '棕色',
  yellow: '黄色', orange: '橙色', red: '红色', pink: '粉色', purple: '紫色',
  blue: '蓝色', green: '绿色', gold: '金色', silver: '银色', rose_gold: '玫瑰金',
};
const TEMPERATURE_NAMES = { cold: '寒冷', mild: '舒适', warm: '炎热' };

type Kind = 'secondary_categories' | 'color_families' | 'temperature';

interface SearchArguments extends Paging {
  keyword?: string | null;
  filter?: ({ in_product_mall?: boolean | null } & { [Name in Kind]?: string[] | null }) | null;
}

// The app shows a chosen category or colour by its key, so these keys are the names themselves.
const colorOf = ({ design }: Product) => COLOR_NAMES[design.colorFamily];
const stylesOf = ({ design: { slotId, styleSlotIds } }: Product) =>
  compact((styleSlotIds.length > 0 ? styleSlotIds : [slotId]).map(slotName));

function hasWords(product: Product, words: string[]): boolean {
  const { title, brand, slotIds } = product;
  const text = [title, brand.name, colorOf(product), ...slotIds.map(slotName)].join(' ');
  return words.every((word) => text.toLowerCase().includes(word));
}

function offerFor(found: Product[]): Answer<'SearchProductsFilter'> {
  const named = (names: string[]) => uniq(names).map((name) => ({ key: name, text: name }));
  const temperatures: string[] = found.flatMap(({ design }) => design.temperatures);
  return {
    secondary_categories: named(found.flatMap(stylesOf)),
    color_families: named(found.map(colorOf)),
    temperature: Object.entries(TEMPERATURE_NAMES)
      .filter(([key]) => temperatures.includes(key))
      .map(([key, text]) => ({ key, text })),
  };
}

function searchAmong(all: Product[], { keyword, filter, ...paging }: SearchArguments) {
  const text = (keyword ?? '').trim();
  if (PRODUCT_CODE.test(text)) {
    const products = all.filter(({ code }) => code === text.toUpperCase());
    return { search_product_code: true, products: pageOf(products, paging) };
  }

  const words = text.toLowerCase().split(/\s+/);
  const found = all
    .filter(({ isInMall }) => isInMall || !filter?.in_product_mall)
    .filter((product) => text && hasWords(product, words));
  const narrowed = found.filter(
    (product) =>
      allows(filter?.secondary_categories, stylesOf(product)) &&
      allows(filter?.color_families, [colorOf(product)]) &&
      allows(filter?.temperature, product.design.temperatures),
  );
  return {
    search_product_code: false,
    // The offer goes by the keyword alone, so that a chosen chip can always be taken back.
    filter: found.length > 0 ? offerFor(found) : null,
    products: pageOf(keepApart(narrowed), paging),
  };
}

export const search: Area = {
  resolvers: {
    Query: {
      top_searches: () => HOT_SEARCHES.map((text) => ({ text })),
      search_products: (_root, args: SearchArguments, { world }): Answer<'SearchProducts'> =>
        searchAmong(productsOf(world), args),
    },
  },
};
