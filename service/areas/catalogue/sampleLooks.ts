import type { Answer } from '../../core/Answer';
import { nth } from '../../core/nth';
import { scene } from '../../pictures/addresses';
import { outfitFor } from './outfitFor';
import type { TopicType } from './sampleCollections';
import { clothes, inSlots, type Product } from './sampleProducts';
import { showcase } from './showcase';

type Look = Answer<'Look'> & {
  id: string;
  name: string;
  primary_product: Product;
  /** Garments. */
  first_binding_products: Product[];
  /** Accessories. */
  second_binding_products: Product[];
};

type SubThemeRow = [name: string, description: string, slots: string, lookCount: number];

// biome-ignore format: one line a sub-theme
const THEMES: [name: string, description: string, TopicType, SubThemeRow[]][] = [
  ['职场穿搭课', '从周一到周五', 'fashion_styling', [
    ['从容通勤', '一件好衬衣是一周的底气。换一条下装、添一件配饰，就是新的一天。', '衬衣', 5],
    ['重要会议', '肩线利落的西装，让你不必提高音量也能被听见。', '西装外套', 3],
    ['周五便装', '', '套头', 2],
  ]],
  ['裙摆的假期', '带三条裙子去旅行', 'fashion_holiday', [
    ['海风长裙', '把最轻盈的裙子留给海边，早晚加一件外搭刚刚好。', '连衣裙', 4],
    ['小城漫步', '半裙配平底鞋，可以走很远的路。', '半裙', 3],
  ]],
  ['叠穿的艺术', '换季的层次感', 'fashion_popular', [
    ['外套主角', '外套选对了，里面穿得再简单也有样子。', '风衣 大衣', 4],
    ['开衫随行', '随手一披，就是温柔。', '开衫', 1],
  ]],
  ['一衣多穿', '基本款的更多可能', 'fashion_single_product', [
    ['长裤日常', '一条垂顺的长裤，上班和周末都用得上。', '长裤 牛仔裤', 3],
    ['简单上衣', '越简单的上衣，越考验配饰。', 'T恤 背心', 2],
  ]],
];

const ACCESSORY_COUNTS = [3, 1, 0, 2, 4];
const GARMENT_COUNTS = [3, 2, 1, 2];
const TIPS = [
  '颜色一深一浅，比例自然就出来了。',
  '整身不超过三种颜色，看起来干净又利落。',
  '换一双鞋，就能从办公室走到晚餐桌。',
];

function lookOf(id: number, name: string, main: Product, place: number): Look {
  const outfit = outfitFor(main);
  const garments = outfit.garments.slice(0, nth(GARMENT_COUNTS, place));
  const accessories = outfit.accessories.slice(0, nth(ACCESSORY_COUNTS, place));
  const [garment, accessory] = [garments[0], accessories[0]];
  const finish = accessory ? `，再用${accessory.title}点睛` : '';
  return {
    id: String(id),
    name,
    description: `${main.title}搭配${garment?.title}${finish}。${nth(TIPS, id)}`,
    image_url: main.look_main_photo_v2,
    primary_product: main,
    first_binding_products: garments,
    second_binding_products: accessories,
    default_first_binding_product: garment,
    default_second_binding_product: accessory,
  };
}

function subThemeOf(id: number, [name, description, slots, count]: SubThemeRow, isFirst: boolean) {
  const mains = clothes
    .filter(inSlots(slots))
    .filter(({ swappable }) => swappable)
    .slice(0, count);
  // A theme's title bar fades in over a first banner of this height.
  const size = { width: 750, height: isFirst ? 1125 : 500 };
  return {
    id: String(id),
    name,
    description,
    image_url: scene({
      productIds: mains.slice(0, 3).map((main) => main.id),
      ...size,
      title: name,
      variant: id,
    }),
    image_width: size.width,
    image_height: size.height,
    looks: mains.map((main, place) => lookOf(id * 10 + place + 1, name, main, place)),
  };
}

/** Theme 1 has the sub-themes 11, 12 …, and sub-theme 11 the looks 111, 112 … */
export const lookThemes = THEMES.map(([name, description, topicType, rows], index) => {
  const id = index + 1;
  const subThemes = rows.map((row, place) => subThemeOf(id * 10 + place + 1, row, place === 0));
  const cover = showcase(
    subThemes.flatMap((subTheme) => subTheme.looks.map((look) => look.primary_product)),
    { width: 332, height: 443, title: name, subtitle: description, variant: 40 + id },
  );
  return {
    __typename: 'LookTheme' as const,
    id: String(id),
    name,
    description,
    topicType,
    image_url: cover,
    cover_photo: { url: cover },
    look_sub_themes: subThemes,
  };
});

export const lookSubThemes = lookThemes.flatMap((theme) => theme.look_sub_themes);

export const looks = lookSubThemes.flatMap((subTheme) => subTheme.looks);
