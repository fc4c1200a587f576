/** The pages of the persona questionnaire after its first, which asks for her styles. */
import { DRESS_SIZES } from '@/stores/style/clothingSizes';
import type { Answer } from '../../core/Answer';
import { scene } from '../../pictures/addresses';

type Option = Omit<Answer<'PortraitOption'>, 'id'>;
type Question = Omit<Answer<'PortraitQuestion'>, 'portrait_options'> & { options?: Option[] };

const words = (text: string) => text.split(' ');
const asking = (content: string, options: string, members?: Question): Question => ({
  content,
  options: words(options).map((option) => ({ content: option })),
  ...members,
});

const icon = (product: string, variant: number) =>
  scene({ productIds: [product], width: 180, height: 180, variant });

const OCCASIONS = {
  tong_qin: '上班通勤',
  shang_wu: '商务会议',
  yue_hui: '约会聚会',
  yan_hui: '晚宴派对',
  du_jia: '度假旅行',
};

const DRESS_CODES = [
  ['商务正装', '西装、衬衣，讲究正式得体', '151'],
  ['商务休闲', '得体就好，可以有自己的风格', '102'],
  ['时尚个性', '鼓励穿得出挑，穿出态度', '142'],
  ['没有要求', '想穿什么就穿什么', '183'],
] as const;

const SIZES = DRESS_SIZES.map(({ name }) => name).join(' ');

/** The time, the question, the piece that she wears in the picture, and label:piece for each option. */
// biome-ignore format: a table
const MOMENTS = [
  ['清晨 7:00', '打开衣柜，你先拿起', '111', '连衣裙:117 衬衣:108 针织衫:124'],
  ['早上 8:30', '出门前，你会披上', '103', '风衣:168 西装:161 夹克:118'],
  ['上午 10:00', '重要的会议，你会穿', '151', '套装:192 通勤裙:107 真丝衫:155'],
  ['中午 12:30', '和同事午餐，你偏爱', '134', '半裙:110 阔腿裤:112 牛仔裤:119'],
  ['下午 3:00', '下午茶，你想穿的颜色', '138', '温柔粉:145 清爽蓝:132 经典黑:158'],
  ['傍晚 6:00', '去逛街，吸引你的花纹', '177', '碎花:188 条纹:123 格纹:133'],
  ['晚上 7:30', '去约会，你想显得', '184', '甜美:173 优雅:148 帅气:139'],
  ['晚上 9:00', '参加晚宴，你会选', '130', '礼服:198 旗袍:140 吊带裙:181'],
  ['周六上午', '周末出游，你会带上', '205', '长裙:125 短裤:154 卫衣:136'],
  ['周日晚上', '下周，你最想尝试', '150', '汉服:149 连身裤:214 粗花呢:197'],
] as const;

const moments = MOMENTS.map(([time, content, worn, options], variant): [string, Question] => [
  '你的一天会怎么穿？',
  {
    content,
    sensor_event_key: `daily_${variant + 1}`,
    image: scene({
      productIds: [worn],
      width: 600,
      height: 740,
      title: content,
      subtitle: time,
      variant,
    }),
    options: words(options).map((option) => {
      const [label, product = ''] = option.split(':');
      return { content: label, image: icon(product, variant) };
    }),
  },
]);

const PAGES: [title: string, ...questions: Question[]][] = [
  [
    '你的年龄是？',
    asking('你的年龄', '20岁以下 20-24岁 25-30岁 31-35岁 36-40岁 40岁以上'),
    asking('你的婚姻状况', '未婚 已婚'),
  ],
  [
    '这些场合你多久去一次？',
    ...Object.entries(OCCASIONS).map(([key, name]) => asking(name, '经常 偶尔 很少', { key })),
  ],
  [
    '上班有着装要求吗？',
    {
      content: '着装要求',
      options: DRESS_CODES.map(([content, sub_content, product], variant) => ({
        content,
        sub_content,
        image: icon(product, variant),
      })),
    },
  ],
  [
    '你常穿的尺码是？',
    asking('上装', SIZES),
    asking('裙装', SIZES),
    { content: '身高体重' },
    { content: '胸围' },
  ],
  ...moments,
  [
    '最后两个小问题',
    asking('之前在哪里听说过我们？', '朋友推荐 社交平台 短视频 应用商店 线下活动 没有'),
    asking('你平时从哪里找穿搭灵感？', '时尚博主 杂志 影视剧 购物网站 街拍 身边朋友'),
  ],
];

/** A question's id begins with its page's number, and an option's with its question's id. */
export const laterPersonaPages = PAGES.map(
  ([title, ...questions], place): Answer<'PortraitPage'> => {
    const page_no = place + 2;
    return {
      id: String(page_no),
      page_no,
      title,
      portrait_questions: questions.map(({ options = [], ...question }, turn) => ({
        ...question,
        id: `${page_no}${turn}`,
        portrait_options: options.map((option, rank) => ({
          ...option,
          id: `${page_no}${turn}${rank}`,
        })),
      })),
    };
  },
);
