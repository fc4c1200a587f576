interface Slot {
  id: number;
  name: string;
  clothing: boolean;
}

const slotsFrom = (firstId: number, clothing: boolean, names: string): Slot[] =>
  names.split(' ').map((name, index) => ({ id: firstId + index, name, clothing }));

/** What a product's `category.name` holds, in the order of the slots. The app tests for some. */
const CATEGORY_SLUGS = `dresses tops jackets suits tops skirts shorts pants jackets sweaters hanfu
  bracelets earrings necklaces rings handbags hats glasses brooches belts scarves gloves`.split(
  /\s+/,
);

// The ids are those that the app has built in for the time before it has asked for them.
export const categorySlots = [
  ...slotsFrom(971, true, '连衣裙 衬衣 西装外套 套装 上衣 半裙 短裤 裤子 外套 毛衫 汉服'),
  ...slotsFrom(982, false, '手镯 耳环 项链 戒指 包包 帽饰 眼镜 胸针 腰带 围巾 手套'),
].map((slot, index) => ({ ...slot, slug: CATEGORY_SLUGS[index] }));

const occasionSlots = slotsFrom(
  1016,
  true,
  '精英职场 优雅职场 年轻职场 都市浪漫 高贵优雅 摩登中性 都市简约 休闲潮流 小众设计 度假旅行',
);

/** The home tab knows the same occasions under ids of its own, 942 to 951. */
export const homeOccasionSlots = occasionSlots.map((slot, index) => ({ ...slot, id: 942 + index }));

const section = (name: string, parent_slot_id: number | null, product_search_slots: Slot[]) => ({
  name,
  parent_slot_id,
  product_search_slots,
});

export const filterSections = [
  section('品类', null, categorySlots),
  section('款式', 979, slotsFrom(993, true, '风衣 卫衣 夹克 牛仔外套 大衣 羽绒服 棉衣')),
  section('版型', 971, slotsFrom(1000, true, 'A字裙 紧身裙 直筒裙 修身裙')),
  section('款式', 975, slotsFrom(1004, true, '马甲 T恤 背心')),
  section('款式', 980, slotsFrom(1007, true, '套头 开衫')),
  section('款式', 978, slotsFrom(1009, true, '七/九分裤 长裤 牛仔裤 连身裤')),
  section('裙长', 976, slotsFrom(1013, true, '长裙 中长裙 短裙')),
  section('场合', null, occasionSlots),
];

const slots = filterSections.flatMap((known) => known.product_search_slots);

export const slotName = (id: number) => slots.find((slot) => slot.id === id)?.name;

/** The ids of the slots with these names, which stand apart by blanks. */
export const slotIds = (names: string) =>
  names.split(' ').map((name) => {
    const slot = slots.find((known) => known.name === name);
    if (!slot) throw new Error(`There is no search slot ${name}.`);
    return slot.id;
  });
