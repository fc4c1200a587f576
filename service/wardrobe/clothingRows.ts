/*
 * Lists the clothing in the catalogue as rows, each of which joins a dye, a pattern, a name and a
 * price to a cut made by one of the family functions. The rows are plain data until designOf turns
 * them into designs with a title and a drawing. They are kept by family for editing; the families
 * are then shuffled together in a fixed way and put after the opening rows. Titles have to stay
 * unique even after restyle has changed the dye, so take care when a name is used again with the
 * same pattern.
 */
import type { DyeName } from './cloth/dyes';
import type { PatternName } from './cloth/patterns';
import type { Cut } from './cuts/Cut';
import {
  blazer,
  blouse,
  coat,
  dress,
  hanfu,
  jumpsuit,
  knit,
  pants,
  shift,
  shorts,
  skirt,
  suit,
  top,
} from './cuts/families';

/** The title is the dye, the pattern's word and the name, in that order. */
export type ClothingRow = [
  dye: DyeName,
  pattern: PatternName,
  name: string,
  price: number,
  cut: Cut,
];

/** These open the catalogue; the sample customers' carts and orders hold them. */
// biome-ignore format: one line a piece
const OPENING_ROWS: ClothingRow[] = [
  ['砖红', 'plain', '收腰大摆连衣裙', 1280, dress('square', 'puff', 'flared', 'midi', 'sash')],
  ['雾蓝', 'silk', '衬衣', 890, blouse('bow', 'bishop', 'easy')],
  ['驼色', 'plain', '系带风衣', 2380, coat('trench', 'trench', 'midi', 'epaulettes', 'double', 'weltPockets', 'belt')],
  ['墨绿', 'plain', '百褶半裙', 760, skirt('pleated', 'midi')],
  ['奶油色', 'wool', '套头衫', 980, knit('crew', 'knit', 'loose', 'cables')],
  ['烟灰', 'plain', '高腰阔腿裤', 820, pants('wide', 'full', 'creases', 'belt')],
  ['藏蓝', 'plain', '无袖通勤连衣裙', 1160, shift('boat', 'none', 'sheath', 'knee', 'seams', 'slimBelt')],
  ['珍珠白', 'plain', '翻领衬衣', 690, blouse('shirt', 'shirt', 'easy', 'placket', 'chestPockets')],
  ['樱粉', 'plain', '羊绒大衣', 3280, coat('overcoat', 'shawl', 'midi', 'patchPockets', 'sash')],
  ['姜黄', 'plain', '伞摆半裙', 680, skirt('flared', 'midi', 'sash')],
  ['香芋紫', 'rib', '毛衫', 860, knit('turtle', 'long', 'fitted')],
  ['米色', 'plain', '垂感长裤', 740, pants('straight', 'full', 'creases')],
];

// biome-ignore format: one line a piece
const DRESSES: ClothingRow[] = [
  ['藏蓝', 'floral', '裹身茶歇连衣裙', 1180, dress('wrap', 'flutter', 'wrap', 'midi', 'sideTie')],
  ['纯白', 'blossom', '吊带度假长裙', 1380, dress('cami', 'none', 'tiered', 'maxi')],
  ['黑色', 'dots', '娃娃领连衣裙', 1080, dress('peterPan', 'puff', 'flared', 'knee', 'buttons', 'slimBelt')],
  ['酒红', 'satin', '鱼尾礼服裙', 2880, dress('sweetheart', 'none', 'mermaid', 'maxi', 'seams')],
  ['天蓝', 'pinstripe', '系带衬衫裙', 980, dress('shirt', 'elbow', 'aLine', 'midi', 'placket', 'sash')],
  ['鹅黄', 'floral', '泡泡袖连衣裙', 920, dress('square', 'puff', 'tiered', 'knee', 'smocking')],
  ['墨绿', 'blossom', '改良旗袍', 1880, shift('mandarin', 'cap', 'sheath', 'midi', 'frogs', 'slit')],
  ['樱粉', 'tweed', '直筒连衣裙', 1680, shift('round', 'short', 'straight', 'mini', 'edging', 'buttons', 'flapPockets')],
  ['丁香紫', 'plain', '灯笼袖百褶连衣裙', 1480, dress('bow', 'bishop', 'pleated', 'midi', 'band')],
  ['正红', 'gingham', '方领背心裙', 860, dress('square', 'none', 'flared', 'knee', 'buttons', 'band')],
  ['象牙色', 'lace', '喇叭袖连衣裙', 1980, dress('boat', 'bell', 'aLine', 'midi', 'slimBelt')],
  ['曜石黑', 'plain', '方领长袖连衣裙', 1580, shift('square', 'long', 'sheath', 'knee', 'seams', 'slit')],
  ['豆绿', 'leaves', '挂脖长裙', 1280, dress('halter', 'none', 'flared', 'maxi', 'sash')],
  ['焦糖色', 'rib', '高领针织连衣裙', 1080, shift('turtle', 'long', 'tight', 'midi', 'slimBelt')],
  ['珍珠白', 'stripes', '海军领连衣裙', 880, shift('sailor', 'short', 'straight', 'mini')],
  ['珊瑚橘', 'plain', '荷叶袖蛋糕裙', 1120, dress('v', 'flutter', 'tiered', 'midi', 'band')],
  ['炭灰', 'plaid', '双排扣西装裙', 1680, shift('trench', 'long', 'sheath', 'mini', 'double', 'belt')],
  ['雾蓝', 'satin', '吊带晚宴长裙', 2280, shift('cami', 'none', 'tight', 'maxi', 'drape', 'slit')],
  ['豆沙粉', 'dots', '飘带连衣裙', 1180, dress('bow', 'flutter', 'aLine', 'midi', 'band')],
  ['水洗蓝', 'denim', '排扣连衣裙', 960, dress('shirt', 'short', 'aLine', 'mini', 'placket', 'chestPockets', 'belt')],
  ['葡萄紫', 'blossom', '长袖裹身长裙', 1680, dress('wrap', 'bishop', 'wrap', 'maxi', 'sideTie')],
  ['薄荷绿', 'plain', '娃娃领直筒裙', 780, shift('peterPan', 'none', 'straight', 'mini', 'buttons', 'patchPockets')],
  ['正红', 'satin', '抹胸大摆礼服裙', 3280, dress('sweetheart', 'none', 'flared', 'maxi', 'seams', 'sash')],
  ['象牙色', 'houndstooth', '七分袖连衣裙', 1380, shift('round', 'elbow', 'sheath', 'knee', 'belt')],
  ['南瓜橘', 'leaves', 'V领度假连衣裙', 980, dress('v', 'none', 'flared', 'midi', 'buttons', 'band')],
  ['月白', 'blossom', '无袖旗袍', 1780, shift('mandarin', 'none', 'tight', 'midi', 'frogs', 'slit')],
  ['橄榄绿', 'plain', '工装衬衫裙', 1080, dress('shirt', 'shirt', 'aLine', 'midi', 'placket', 'chestPockets', 'epaulettes', 'belt')],
  ['蜜桃粉', 'floral', '鱼尾连衣裙', 1260, dress('v', 'puff', 'mermaid', 'midi', 'buttons')],
];

// biome-ignore format: one line a piece
const BLOUSES: ClothingRow[] = [
  ['象牙色', 'dots', '飘带衬衣', 760, blouse('bow', 'bishop', 'fitted')],
  ['天蓝', 'pinstripe', '廓形衬衣', 680, blouse('shirt', 'shirt', 'loose', 'placket')],
  ['蜜桃粉', 'plain', '娃娃领泡泡袖衬衣', 620, blouse('peterPan', 'puff', 'easy', 'tucks', 'buttons')],
  ['墨绿', 'satin', 'V领衬衣', 920, blouse('v', 'bishop', 'easy', 'buttons')],
  ['纯白', 'plain', '荷叶边立领衬衣', 780, blouse('mandarin', 'bell', 'easy', 'ruffles', 'placket')],
  ['砖红', 'plaid', '法兰绒衬衣', 580, blouse('shirt', 'shirt', 'loose', 'placket', 'chestPockets')],
  ['丁香紫', 'floral', '裹身衬衣', 720, blouse('wrap', 'flutter', 'fitted', 'sideTie')],
  ['柠檬黄', 'gingham', '短袖衬衣', 520, blouse('shirt', 'short', 'easy', 'placket')],
  ['黑色', 'blossom', '翻驳领衬衣', 860, blouse('trench', 'elbow', 'easy', 'buttons')],
];

// biome-ignore format: one line a piece
const TAILORING: ClothingRow[] = [
  ['燕麦色', 'plaid', '双排扣西装外套', 1880, blazer('lapel', 'easy', 'double', 'flapPockets')],
  ['豆沙粉', 'tweed', '短外套半裙套装', 2880, suit('round', skirt('aLine', 'mini'), 'edging', 'buttons', 'chestPockets')],
  ['黑色', 'plain', '收腰西装外套', 1980, blazer('lapel', 'fitted', 'seams', 'oneButton', 'flapPockets')],
  ['藏蓝', 'pinstripe', '西装长裤套装', 3180, suit('lapel', pants('straight', 'full', 'creases'), 'double', 'flapPockets')],
  ['豆绿', 'plain', '青果领西装外套', 1580, blazer('shawl', 'fitted', 'oneButton', 'weltPockets')],
  ['象牙色', 'plain', '系带阔腿裤套装', 2680, suit('shawl', pants('wide', 'full', 'creases'), 'sash')],
  ['酒红', 'plain', '金扣西装外套', 2180, blazer('trench', 'fitted', 'double', 'flapPockets')],
  ['浅灰', 'houndstooth', '西装铅笔裙套装', 2580, suit('lapel', skirt('pencil', 'knee'), 'oneButton', 'slimBelt')],
  ['雾蓝', 'plain', '贴袋西装外套', 1380, blazer('lapel', 'loose', 'oneButton', 'patchPockets')],
  ['杏橙', 'plain', '西装短裤套装', 1980, suit('lapel', shorts('cuffs'), 'oneButton', 'flapPockets')],
];

// biome-ignore format: one line a piece
const TOPS: ClothingRow[] = [
  ['珍珠白', 'stripes', '一字领T恤', 360, top('tee', 'boat', 'elbow', 'easy')],
  ['咖啡色', 'plain', '西装马甲', 680, top('waistcoat', 'deepV', 'none', 'fitted', 'seams', 'buttons', 'weltPockets')],
  ['豆沙粉', 'satin', '吊带背心', 420, top('tank', 'cami', 'none', 'easy')],
  ['纯白', 'plain', '郁金香图案T恤', 320, top('tee', 'crew', 'short', 'loose', 'tulips')],
  ['奶油色', 'argyle', '针织马甲', 560, top('waistcoat', 'ribbedV', 'none', 'easy', 'ribHem')],
  ['橄榄绿', 'rib', '挂脖背心', 340, top('tank', 'halter', 'none', 'fitted')],
  ['珊瑚橘', 'plain', '翻领T恤', 390, top('tee', 'shirt', 'short', 'fitted', 'shortPlacket')],
  ['黑色', 'plain', '方领泡泡袖T恤', 460, top('tee', 'square', 'puff', 'fitted', 'smocking')],
];

// biome-ignore format: one line a piece
const SKIRTS: ClothingRow[] = [
  ['黑色', 'floral', '蛋糕长裙', 820, skirt('tiered', 'maxi')],
  ['驼色', 'plaid', '百褶短裙', 580, skirt('pleated', 'mini', 'belt')],
  ['香芋紫', 'satin', '鱼尾长裙', 880, skirt('mermaid', 'maxi')],
  ['靛蓝', 'denim', '排扣A字半裙', 620, skirt('aLine', 'midi', 'buttons', 'pockets')],
  ['酒红', 'plain', '高腰铅笔裙', 720, skirt('pencil', 'knee', 'slit', 'belt')],
  ['豆绿', 'dots', '系带裹身半裙', 660, skirt('wrap', 'midi', 'sideTie')],
  ['象牙色', 'tweed', 'A字短裙', 780, skirt('aLine', 'mini', 'buttons')],
  ['蜜桃粉', 'plain', '轻纱百褶长裙', 860, skirt('pleated', 'maxi', 'sash')],
  ['月白', 'leaves', '大摆半裙', 740, skirt('flared', 'midi')],
];

// biome-ignore format: one line a piece
const TROUSERS: ClothingRow[] = [
  ['水洗蓝', 'denim', '直筒裤', 680, pants('straight', 'full', 'jeans', 'cuffs')],
  ['卡其色', 'plain', '系带花苞短裤', 460, shorts('cuffs', 'sash')],
  ['曜石黑', 'plain', '挂脖阔腿连身裤', 1480, jumpsuit('halter', 'none', 'wide', 'slimBelt')],
  ['焦糖色', 'plain', '锥形九分裤', 640, pants('tapered', 'cropped', 'creases', 'belt')],
  ['天蓝', 'denim', '卷边短裤', 420, shorts('jeans', 'cuffs')],
  ['靛蓝', 'denim', '微喇裤', 760, pants('flared', 'full', 'jeans')],
  ['橄榄绿', 'plain', '工装连身裤', 1180, jumpsuit('shirt', 'short', 'tapered', 'placket', 'chestPockets', 'sash')],
  ['炭灰', 'plaid', '西装短裤', 520, shorts('creases', 'belt')],
  ['珍珠白', 'pinstripe', '阔腿七分裤', 620, pants('wide', 'cropped', 'sash')],
  ['砖红', 'leaves', '度假短裤', 380, shorts('sash')],
  ['黑色', 'plain', '修身烟管裤', 720, pants('slim', 'cropped', 'creases')],
  ['藏蓝', 'dots', '裹身连身裤', 1260, jumpsuit('wrap', 'flutter', 'wide', 'sideTie')],
];

// biome-ignore format: one line a piece
const COATS: ClothingRow[] = [
  ['水洗蓝', 'denim', '短外套', 980, coat('denim', 'shirt', 'short', 'placket', 'chestPockets', 'hemBand')],
  ['正红', 'plain', '双排扣羊毛大衣', 3080, coat('overcoat', 'lapel', 'knee', 'seams', 'double', 'flapPockets')],
  ['浅灰', 'plain', '连帽卫衣', 560, coat('sweatshirt', 'hood', 'hip', 'kangaroo', 'ribHem')],
  ['曜石黑', 'leather', '机车夹克', 2680, coat('jacket', 'trench', 'short', 'bikerZips', 'epaulettes', 'hemBand')],
  ['奶油色', 'plain', '立领短款羽绒服', 2280, coat('down', 'funnel', 'hip', 'baffles', 'zip')],
  ['橄榄绿', 'quilted', '圆领棉衣', 1280, coat('padded', 'round', 'hip', 'edging', 'buttons', 'patchPockets')],
  ['雾蓝', 'plain', '中长款风衣', 2080, coat('trench', 'trench', 'knee', 'epaulettes', 'double', 'sash')],
  ['咖啡色', 'plaid', '廓形长大衣', 3480, coat('overcoat', 'lapel', 'midi', 'oneButton', 'patchPockets')],
  ['丁香紫', 'plain', '圆领图案卫衣', 520, coat('sweatshirt', 'crew', 'hip', 'tulips', 'ribHem')],
  ['墨绿', 'plain', '连帽长款羽绒服', 2980, coat('down', 'hood', 'knee', 'baffles', 'zip', 'belt')],
  ['象牙色', 'tweed', '金扣短夹克', 1880, coat('jacket', 'round', 'short', 'edging', 'buttons', 'chestPockets')],
  ['藏蓝', 'plain', '牛角扣连帽大衣', 2480, coat('overcoat', 'hood', 'mini', 'toggles', 'patchPockets')],
  ['杏橙', 'quilted', '翻领系带棉衣', 1480, coat('padded', 'shawl', 'mini', 'patchPockets', 'sash')],
];

// biome-ignore format: one line a piece
const KNITWEAR: ClothingRow[] = [
  ['鹅黄', 'plain', 'V领针织开衫', 780, knit('deepV', 'knit', 'loose', 'buttons', 'patchPockets')],
  ['酒红', 'fairIsle', '圆领毛衣', 980, knit('crew', 'knit', 'loose')],
  ['象牙色', 'stripes', '翻领针织衫', 720, knit('shirt', 'knit', 'easy', 'shortPlacket')],
  ['豆沙粉', 'cable', '圆领开衫', 880, knit('crew', 'knit', 'easy', 'placket')],
  ['墨绿', 'argyle', 'V领毛衣', 820, knit('ribbedV', 'knit', 'easy')],
  ['南瓜橘', 'cable', '高领毛衣', 1080, knit('turtle', 'knit', 'loose')],
  ['薄荷绿', 'rib', '短袖针织开衫', 580, knit('round', 'puff', 'fitted', 'edging', 'buttons')],
];

// biome-ignore format: one line a piece
const HANFU: ClothingRow[] = [
  ['正红', 'plain', '交领织金马面裙汉服', 2280, hanfu('cross', 'pipa', 'horseFace')],
  ['薄荷绿', 'blossom', '广袖齐腰汉服', 1680, hanfu('cross', 'wide', 'flared', 'ribbons')],
  ['藏蓝', 'plain', '立领马面裙汉服', 2080, hanfu('mandarin', 'pipa', 'horseFace', 'frogs')],
  ['樱粉', 'floral', '交领襦裙汉服', 1480, hanfu('cross', 'wide', 'pleated', 'ribbons')],
];

/** Each family spread evenly over the list, so that any screenful is a mix. */
const MIXED_ROWS = [DRESSES, BLOUSES, TAILORING, TOPS, SKIRTS, TROUSERS, COATS, KNITWEAR, HANFU]
  .flatMap((rows) => rows.map((row, index) => ({ row, place: (index + 0.3) / rows.length })))
  .sort((one, other) => one.place - other.place)
  .map(({ row }) => row);

/**
 * A row's index here becomes the seed of its design. The 12 opening rows have seeds 0 to 11, and a
 * row added to any list can move and reseed others. In the mixed part a row's place is its share
 * of the way through its own family. The first of 4 hanfu gets 0.3 / 4 = 0.075, after the second
 * of 28 dresses at 1.3 / 28 = 0.046 and before the third at 0.082. Equal places, as in two
 * families of 9 rows, keep the order of the families, because the sort is stable.
 */
export const clothingRows = [...OPENING_ROWS, ...MIXED_ROWS];
