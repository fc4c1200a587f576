import type { Answer } from '../../core/Answer';
import { scene } from '../../pictures/addresses';

type Option = Answer<'MvpOption'>;

/** An option's id is its question's, followed by its place from 01. */
function question(id: number, options: Option[], fields: Answer<'MvpQuestion'>, preselected = 0) {
  const mvp_options = options.map((option, place) => ({
    ...option,
    id: String(id * 100 + place + 1),
  }));
  return {
    id: String(id),
    q_type: 'multiple',
    option_line_size: 3,
    optional: false,
    mvp_options,
    selected_mvp_options: mvp_options.slice(0, preselected),
    ...fields,
  };
}

const words = (text: string): Option[] => text.split(' ').map((content) => ({ content }));

/** Each option is a label and the product that it shows. */
const pictured = (text: string): Option[] =>
  text.split(' ').map((option, variant) => {
    const [content, productId = ''] = option.split(':');
    return { content, image: scene({ productIds: [productId], width: 100, height: 100, variant }) };
  });

/** The service says `optional` of a question that must be answered. */
const compulsory = { optional: true };
/** By which day she wants to see the looks. */
export const DAY_QUESTION_ID = 11;
const NEVER = '哪些是你绝对不穿的？';

export const questionPages: Answer<'MvpQuestionPage'>[] = [
  {
    page_no: 2,
    title: '先聊聊这次想穿去哪里，想穿成什么样吧。',
    mvp_questions: [
      question(3, words('日常通勤 重要会议 约会聚餐 周末出游 宴会活动'), {
        ...compulsory,
        content: '这一箱主要穿去哪里？',
        q_type: 'single',
      }),
      question(4, pictured('优雅:101 干练:141 温柔:111 浪漫:117 休闲:136 复古:140 度假:125'), {
        ...compulsory,
        content: '你喜欢哪些风格？',
        sub_content: '可多选',
      }),
    ],
  },
  {
    page_no: 1,
    title: '知道你不喜欢什么，和知道你喜欢什么一样重要。',
    mvp_questions: [
      question(10, pictured('吊带:147 短裙:133 短裤:129 卫衣:136 皮衣:142 汉服:149'), {
        content: NEVER,
        sub_content: '款式',
        option_line_size: 4,
      }),
      question(
        9,
        words('荧光色 大红色 亮黄色 粉色 紫色'),
        { content: NEVER, sub_content: '颜色' },
        1,
      ),
    ],
  },
  {
    page_no: 5,
    title: '方便的话，给我看几张你的日常穿搭照吧，只有搭配师能看到。',
    mvp_questions: [question(13, [], { ...compulsory, q_type: 'image' })],
  },
  {
    page_no: 4,
    title: '每个人想要的变化都不一样。',
    mvp_questions: [
      question(
        12,
        words('保持现在 小小改变 大胆尝试'),
        { ...compulsory, content: '这次想不想试点新的？', q_type: 'single' },
        1,
      ),
    ],
  },
  {
    page_no: 3,
    title: '最后一个问题，你希望哪一天之前看到搭配方案？',
    mvp_questions: [question(DAY_QUESTION_ID, [], { ...compulsory, q_type: 'calendar' })],
  },
];

export interface StylistAnswer {
  mvp_question_id?: number | null;
  mvp_option_id?: number | null;
  content?: string | null;
}

/** What she has told the stylist that she never wears, in the words of the garments' titles. */
export function neverWorn(answers: StylistAnswer[]): string[] {
  const chosen = answers.map(({ mvp_option_id }) => String(mvp_option_id));
  return questionPages
    .flatMap(({ mvp_questions }) => mvp_questions ?? [])
    .flatMap(({ content, mvp_options }) => (content === NEVER ? (mvp_options ?? []) : []))
    .flatMap(({ id, content }) =>
      content && chosen.includes(String(id)) ? content.replace('色', '') : [],
    );
}
