/*
 * Holds the sample brands and shares them out among the products. Rows become brand objects once
 * at load, and the lookups, the featured list and brandAt all hand out these same objects, so
 * other code can compare brands by identity. The order of the constants matters, since the later
 * ones look brands up in the list while the module loads.
 */
import type { Answer } from '../../core/Answer';
import { nth } from '../../core/nth';
import { brandMark, defaultPicture } from '../../pictures/addresses';

export type Brand = Answer<'Brand'> & { id: string; name: string; slug: string };

/**
 * The id is a number here and becomes a string in the brand, as findBrand compares strings.
 */
type Row = [id: number, name: string, slug: string, description: string];

/**
 * Makes some descriptions long enough to fold; it is added to only a few rows.
 */
const STORY =
  '品牌从一间只有两台缝纫机的工作室起步，至今仍坚持每一款都由打版师亲手试穿、反复修改之后才投入生产。' +
  '面料多选用桑蚕丝、羊毛、亚麻与长绒棉，颜色取自四季的草木和天光，不追逐转瞬即逝的潮流。' +
  '我们相信，一件好衣服应当陪你走过清晨的地铁、午后的会议和周末的远行，并在许多年以后依然让你愿意把它穿上身。' +
  '每一季，设计师都会回到最初的问题：她今天要去哪里，又想成为怎样的自己？答案，就缝在每一道针脚里。';

/** The app has tiles for these built in, which name them by id. */
const FEATURED: Row[] = [
  [4, 'BCBGeneration', 'bcbgeneration', '轻快的剪裁与明亮的色彩，从白天穿到夜晚。'],
  [23, 'SUMMER & SAGE', 'summer-and-sage', '把假日的阳光和草木气息，带进每一天的衣橱。'],
  [111, 'URBAN REVIVO', 'urban-revivo', '紧跟当季潮流的都市衣装，每周都有新鲜感。'],
  [34, 'EVA OUXIU伊华欧秀', 'eva-ouxiu', '为职场女性准备的精致与得体。'],
  [13, 'LILY', 'lily', '清新明快的通勤装，正式得恰到好处。'],
  [16, 'Mo&Co.摩安珂', 'mo-and-co', '率性利落，带一点不费力的酷。'],
  [17, 'OCHIRLY欧时力', 'ochirly', '印花与色彩里的浪漫，适合每一次约会。'],
  [69, 'DOTACOKO', 'dotacoko', '细节讲究的轻熟风格，温柔而有分寸。'],
  [32, 'FIVE PLUS（5+）', 'five-plus', '俏皮又好搭的日常单品。'],
];

/**
 * Ids are shared with the featured rows and must not repeat, because findBrand returns the first
 * match.
 */
const OTHERS: Row[] = [
  [1, '青芜', 'qingwu', `青芜，为都市女性设计耐看、好穿的日常衣装。${STORY}`],
  [2, '素笺', 'sujian', '像一张素净的信纸，把表达留给穿它的人。'],
  [3, '晚舟', 'wanzhou', `晚舟，做慢一点的衣服。${STORY}`],
  [5, '云栖', 'yunqi', '轻软的天然面料，穿上像歇在云里。'],
  [6, 'Alba Rue', 'alba-rue', '清晨街角的颜色，和一点点复古。'],
  [7, '岸芷', 'anzhi', '取水岸草木之色，做安静的衣服。'],
  [8, '白露集', 'bailuji', '跟着节气更换的东方衣橱。'],
  [9, 'Cléo Marin', 'cleo-marin', '条纹、亚麻与海风。'],
  [10, '初棠', 'chutang', '海棠初开时的粉与白，写给温柔的你。'],
  [11, '黛川', 'daichuan', '远山一样沉静的线条。'],
  [12, 'Elm Atelier', 'elm-atelier', `一间以外套见长的小工作室。${STORY}`],
  [14, '扶光', 'fuguang', '用光泽面料留住傍晚最好的光线。'],
  [15, '观岚', 'guanlan', '宽松的廓形，雾一样的灰调。'],
  [18, '禾间', 'hejian', '棉麻织物，越穿越柔软。'],
  [19, 'Hazel Noon', 'hazel-noon', '榛果色的午后，适合散步的衣服。'],
  [20, 'Isla Verne', 'isla-verne', '装进行李箱就能出发的度假衣橱。'],
  [21, '见山', 'jianshan', '少即是多，只做经得起时间的基本款。'],
  [22, 'Kite & Kin', 'kite-and-kin', '轻盈、明快，带一点孩子气。'],
  [24, '鹿鸣涧', 'lumingjian', '把传统纹样穿进今天的生活。'],
  [25, '木末', 'mumo', '枝头新色，小批量手作。'],
  [26, '南枝', 'nanzhi', '向阳而生的暖色调。'],
  [27, 'Nora Lune', 'nora-lune', '为夜晚准备的裙装与首饰。'],
  [28, 'Petit Orme', 'petit-orme', '小小的褶皱，小小的心思。'],
  [29, '若汀', 'ruoting', '水一样流动的垂坠感。'],
  [30, '听澜', 'tinglan', '深深浅浅的蓝，是我们的签名。'],
  [31, 'Vela Nord', 'vela-nord', '来自寒冷海岸的保暖哲学。'],
  [33, '溪午', 'xiwu', '松弛自在的周末衣装。'],
  [35, '知白', 'zhibai', '黑白之间，自有万千层次。'],
  [36, '7号衣廊', '7-gallery', '一周七天，每天一件新灵感。'],
  [37, '闲庭', 'xianting', ''],
  [38, '织月', 'zhiyue', '专注针织的年轻品牌。'],
];

/**
 * The index in the joined list goes into brandMark, so moving a row changes what its mark is drawn
 * from. Brands 37 and 38 have the default picture for the logo and the thumbnail, one each.
 */
export const brands = [...OTHERS, ...FEATURED].map(
  ([id, name, slug, description], index): Brand => ({
    id: String(id),
    name,
    slug,
    description,
    logo_url: id === 37 ? defaultPicture() : brandMark(name, 200, index),
    image_thumb_url: id === 38 ? defaultPicture() : brandMark(name, 135, index),
  }),
);

/**
 * An undefined or empty id finds nothing, and so do the own-label pieces, whose brand id is empty.
 */
export const findBrand = (id: string | undefined) => brands.find((brand) => brand.id === id);

/**
 * For ids written in this module. A wrong one throws at load instead of leaving a gap in a list.
 */
function brandOf(id: number): Brand {
  const brand = findBrand(String(id));
  if (!brand) throw new Error(`There is no brand ${id}.`);
  return brand;
}

export const featuredBrands = FEATURED.map(([id]) => brandOf(id));

/** More than 50 products, so its page offers filters; and a description that folds. */
export const largeBrand = brandOf(1);

/**
 * Featured brands are in here twice, once from the full list and once appended, which doubles
 * their share.
 */
const smallBrands = [...brands.filter((brand) => brand !== largeBrand), ...featuredBrands];

/** Deals the catalogue out: about a third to the large brand, a double share to featured ones. */
export function brandAt(place: number): Brand {
  // How many of the first places go to the large brand: 1 of 1, 1 of 2, 2 of 3, 2 of 4.
  const share = (count: number) => Math.ceil(count * 0.36);
  // Large when the count rises at this place. Place 0 goes from 0 to 1 and place 2 from 1 to 2, so
  // both are large, while place 1 stays at 1 and is not.
  const isLarge = share(place + 1) > share(place);
  // Subtracting the large brand's places numbers the remaining ones without gaps: place 1 gives 1
  // - 1 = 0 and place 3 gives 3 - 2 = 1.
  return isLarge ? largeBrand : nth(smallBrands, place - share(place));
}
