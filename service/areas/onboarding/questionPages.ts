/** The pages of the onboarding questions. The two documents put them in their own orders. */
import {
  DRESS_SIZES,
  JEAN_SIZES,
  PANT_SIZES,
  type SizeChoice,
  SKIRT_SIZES,
  TOP_SIZES_ABBR,
} from '@/stores/style/clothingSizes';
import { ownAddress } from '../../core/ownAddress';
import { scene } from '../../pictures/addresses';

export const SHAPES_PATH = '/pictures/shapes';
export const FIGURE_PATH = '/pictures/figure.webp';

const words = (text: string) => text.trim().split(/\s+/);

const page = (title: string, page_title: string, sub_questions: object[] = []) => ({
  title,
  page_title,
  sub_questions,
});

const question = (question_id: number, name: string, members: object) => ({
  question_id,
  value: name,
  tips: name,
  ...members,
});

const buttons = (values: string) => ({
  buttons: words(values).map((value) => ({ value, tips: value })),
});
const checkboxs = (values: string) => ({ checkboxs: buttons(values).buttons });
const explained = (displays: Record<string, string>) => ({
  buttons: Object.entries(displays).map(([value, display]) => ({ value, display })),
});

/** No promise to keep it private: the others see her nickname, city and trade beside her posts. */
const ABOUT_HER = '这些信息帮我们为你挑选服饰';

export const basicInfo = page('先认识一下你', ABOUT_HER);

export const habit = page('你的购衣习惯', '了解你的习惯，才能挑出更合心意的衣服', [
  question(
    1,
    '你喜欢逛街买衣服吗',
    explained({
      很享受: '逛街是我放松的方式',
      还可以: '有需要的时候才去',
      不喜欢: '挑衣服让我头疼',
    }),
  ),
  question(
    2,
    '你会花多少精力在穿搭上',
    explained({ 很多: '每天都认真搭配', 适中: '重要的日子才用心', 很少: '越省事越好' }),
  ),
  question(
    3,
    '你会关注流行趋势吗',
    explained({ 紧跟: '新款总想第一个试', 偶尔: '适合我的才尝试', 不关注: '经典款永远不过时' }),
  ),
]);

export const wish = page('你希望衣箱带来什么', '可多选', [
  question(
    4,
    '期望',
    checkboxs(
      '尝试不同的穿衣风格 每天上班都有新衣服穿 出席重要场合更得体 节省逛街和搭配的时间 少花钱也能穿好品牌 不再为洗衣和收纳发愁',
    ),
  ),
]);

const LOOKS = {
  上班时: '120 107 151 102 192 134',
  周末时: '118 136 117 124 170 123',
  约会时: '101 138 130 148 131 181',
};

export const looks = Object.entries(LOOKS).map(([time, ids], place) =>
  page(`${time}你会怎么穿`, '选出你喜欢的造型，可多选，没有喜欢的可以跳过', [
    question(5 + place, `${time}的造型`, {
      images: words(ids).map((id, turn) => ({
        value: `look_${id}`,
        image_url: {
          selected: scene({ productIds: [id], width: 420, height: 420, variant: 6 * place + turn }),
        },
      })),
    }),
  ]),
);

const SHAPES = [
  ['Slender', '矩形', '腰线不明显'],
  ['Heart', '倒三角', '肩宽胯窄'],
  ['Pear', '梨型', '大腿粗臀部大'],
  ['Hourglass', '沙漏型', '腰细翘臀有胸'],
  ['Apple', '苹果型', '腰粗臀部大'],
] as const;

const shapePicture = (name: string) => ({
  selected: ownAddress(`${SHAPES_PATH}/${name.toLowerCase()}.svg`),
});

export const bodyType = page('你的身型', '选择最接近的一种，我们会推荐更显身材的版型', [
  question(8, '身型', {
    buttons: SHAPES.map(([value, tips, display]) => ({ value, tips, display })),
    images: SHAPES.map(([value]) => ({ value, image_url: shapePicture(`${value}_small`) })),
  }),
]);

const measure = (id: number, name: string, unit?: string) =>
  question(id, name, { inputs: [{ placeholder: `请选择你的${name}`, tips: unit }] });
const sizes = (id: number, name: string, table: readonly SizeChoice<string | number>[]) =>
  question(id, name, { buttons: table.map(({ name: tips, type }) => ({ value: type, tips })) });

export const size = [
  page('你的身材数据', '数据越准确，推荐的尺码越合身', [
    measure(21, '身高', 'CM'),
    measure(22, '体重', 'KG'),
    measure(23, '胸围'),
  ]),
  page('你的常穿尺码', '已按你的身材预估，不对的地方请改一下', [
    sizes(24, '上衣', TOP_SIZES_ABBR),
    sizes(25, '裤子', PANT_SIZES),
    sizes(26, '牛仔裤', JEAN_SIZES),
    sizes(27, '连衣裙', DRESS_SIZES),
    sizes(28, '半裙', SKIRT_SIZES),
  ]),
];

export const defect = page('你想修饰哪些部位', '可多选，没有可以直接下一步', [
  question(9, '想修饰的部位', {
    ...checkboxs('肩膀 手臂 大腿 胸部 腰腹 小腿'),
    images: [{ selected: ownAddress(FIGURE_PATH) }],
  }),
]);

type Tile = [label: string, pictured: string, ...categories: number[]];

const group = (id: number, name: string, display: string, tiles: Tile[]) =>
  question(id, name, {
    display,
    buttons: tiles.map(([tips, product, ...value]) => ({
      value,
      tips,
      image_url: scene({ productIds: [product], width: 144, height: 144, variant: id }),
    })),
  });

// biome-ignore format: a table
export const neverWorn = page('你一定不会穿的', '选中的款式不会出现在你的衣箱里', [
  group(31, '上衣', '不超过3类', [
    ['衬衣', '102', 972], ['T恤', '123', 1005], ['背心', '147', 1006],
    ['马甲', '135', 1004], ['卫衣', '183', 994], ['毛衫', '137', 1007, 1008],
  ]),
  group(32, '外套', '不超过2类', [
    ['西装', '120', 973], ['风衣', '103', 993], ['夹克', '142', 995, 996], ['大衣', '128', 997],
  ]),
  group(33, '下装', '', [['短裙', '133', 1015], ['短裤', '129', 977], ['牛仔裤', '119', 1011]]),
]);

export const occasion = page(
  '你的穿着场合',
  '你多久需要为这些场合挑一次衣服',
  words('上班通勤 商务 约会 宴会 度假').map((name, place) =>
    question(10 + place, name, buttons('经常 偶尔 很少')),
  ),
);

export const personalInformation = page('再多了解你一点', ABOUT_HER, [
  question(17, '你的年龄', buttons('20岁以下 20-24岁 25-30岁 31-35岁 36-40岁 40岁以上')),
]);

export const dailyDressUp = page('你的日常装扮', '最后两个问题，方便为你搭配饰品', [
  question(15, '你平时化妆吗', buttons('每天化妆 偶尔化妆 从不化妆')),
  question(16, '你有耳洞吗', buttons('有耳洞 没有耳洞')),
]);
