/*
 * Builds the mall's collections once, as the module loads, from the sample products that are both
 * in the mall and swappable. Filters narrow that list by type or slot, and `mallCollection` gives
 * each selection its cover picture and type.
 */
import { collection, linkTo } from '../catalogue/sampleCollections';
import { inSlots, type Product, products } from '../catalogue/sampleProducts';
import { showcase } from '../catalogue/showcase';

export const onSale = products.filter(({ isInMall, swappable }) => isInMall && swappable);
const clothes = onSale.filter(({ type }) => type === 'Clothing');
const wear = (slots: string) => clothes.filter(inSlots(slots));

function mallCollection(
  id: number,
  title: string,
  subtitle: string,
  pieces: Product[],
  extras = {},
) {
  // The first piece decides the type for the whole collection, so a mixed selection would be
  // labelled by that piece alone, and an empty one has no type. `extras` is spread last and can
  // replace the fields before it.
  return collection([id, title, subtitle, null, pieces], {
    product_type: pieces[0]?.type.toLowerCase(),
    mall_cover_url: showcase(pieces, { width: 310, height: 196, title, subtitle, variant: id }),
    ...extras,
  });
}

export const curatedCollections = [
  mallCollection(41, '人气榜单', '大家都在买', clothes.slice(0, 20)),
  mallCollection(42, '连衣裙', '一件就出门', wear('连衣裙')),
  mallCollection(43, '通勤必备', '衣橱常备款', wear('精英职场 优雅职场')),
  mallCollection(
    44,
    '点睛配饰',
    '小物大不同',
    onSale.filter(({ type }) => type === 'Accessory'),
  ),
  mallCollection(45, '质感外套', '穿很多年', wear('外套 西装外套')),
  mallCollection(46, '温柔针织', '软糯亲肤', wear('毛衫')),
  mallCollection(47, '度假衣橱', '说走就走', wear('度假旅行')),
  mallCollection(48, '买手笔记', '本月值得买', wear('都市简约'), linkTo('买手笔记')),
];

/** Its fourth garment is listed without a list price. */
export const salesCollection = mallCollection(
  49,
  '超低折扣',
  '多件折上折',
  clothes
    .slice(20, 45)
    .map((product, place) => (place === 3 ? { ...product, full_price: null } : product)),
);

export const mallCollections = [...curatedCollections, salesCollection];
