/** One entry, from a key (a slot id as text, or a fixed word) to the name that is shown. */
export type Term = Readonly<Record<string, string>>;

/**
 * A null id becomes the key "null", and a null name an empty label. Slot 971 named 连衣裙 gives {
 * '971': '连衣裙' }, the same shape as the built-in entries, whose numeric keys are text at run time
 * too.
 */
export function toTerm(slot: { id: string | number | null; name: string | null }): Term {
  return { [String(slot.id)]: slot.name ?? '' };
}

/**
 * One object per entry lets the array keep the order. A single object with slot ids as keys would
 * be walked in ascending order, however it was written.
 */
export const COLOR_FAMILIES: readonly Term[] = [
  { black: '黑色' },
  { gray: '灰色' },
  { white: '白色' },
  { cream: '米色' },
  { brown: '棕色' },
  { yellow: '黄色' },
  { orange: '橙色' },
  { red: '红色' },
  { pink: '粉色' },
  { purple: '紫色' },
  { blue: '蓝色' },
  { green: '绿色' },
  { gold: '金色' },
  { silver: '银色' },
  { rose_gold: '玫瑰金' },
];

export const TEMPERATURES: readonly Term[] = [{ cold: '寒冷' }, { mild: '舒适' }, { warm: '炎热' }];

/**
 * Differs from MEMBER_SIZES at both ends: this list has XXXL and lacks OS.
 */
export const NON_MEMBER_SIZES: readonly Term[] = [
  { XS: 'XS' },
  { S: 'S' },
  { M: 'M' },
  { L: 'L' },
  { XL: 'XL' },
  { XXL: '2XL' },
  { XXXL: '3XL及以上' },
];

export const MEMBER_SIZES: readonly Term[] = [
  { OS: '均码' },
  { XS: 'XS' },
  { S: 'S' },
  { M: 'M' },
  { L: 'L' },
  { XL: 'XL' },
  { XXL: '2XL' },
];

/**
 * Being listed decides how a choice is sent: filterNewFilterTerms finds 971 among the built-in
 * terms and makes it a search slot, while "clothing" is no key here and stays a plain term.
 */
export const CLOTHING_CATEGORIES: readonly Term[] = [
  { 971: '连衣裙' },
  { 972: '衬衣' },
  { 973: '西装外套' },
  { 974: '套装' },
  { 975: '上衣' },
  { 976: '半裙' },
  { 977: '短裤' },
  { 978: '裤子' },
  { 979: '外套' },
  { 980: '毛衫' },
  { 981: '汉服' },
];

export const ACCESSORY_CATEGORIES: readonly Term[] = [
  { 982: '手镯' },
  { 983: '耳环' },
  { 984: '项链' },
  { 985: '戒指' },
  { 986: '包包' },
  { 987: '帽饰' },
  { 988: '眼镜' },
  { 989: '胸针' },
  { 990: '腰带' },
  { 991: '围巾' },
  { 992: '手套' },
];

/** The second-level terms and the occasions. */
export const STYLE_TERMS: readonly Term[] = [
  { 993: '风衣' },
  { 994: '卫衣' },
  { 995: '夹克' },
  { 996: '牛仔外套' },
  { 997: '大衣' },
  { 998: '羽绒服' },
  { 999: '棉衣' },
  { 1000: 'A字裙' },
  { 1001: '紧身裙' },
  { 1002: '直筒裙' },
  { 1003: '修身裙' },
  { 1004: '马甲' },
  { 1005: 'T恤' },
  { 1006: '背心' },
  { 1007: '套头' },
  { 1008: '开衫' },
  { 1009: '七/九分裤' },
  { 1010: '长裤' },
  { 1011: '牛仔裤' },
  { 1012: '连身裤' },
  { 1013: '长裙' },
  { 1014: '中长裙' },
  { 1015: '短裙' },
  { 1016: '精英职场' },
  { 1017: '优雅职场' },
  { 1018: '年轻职场' },
  { 1019: '都市浪漫' },
  { 1020: '高贵优雅' },
  { 1021: '摩登中性' },
  { 1022: '都市简约' },
  { 1023: '休闲潮流' },
  { 1024: '小众设计' },
  { 1025: '度假旅行' },
];
