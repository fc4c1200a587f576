/*
 * Defines the questions asked about a rented piece and about a complaint, with the labels of their
 * answers, and shapes them into question sets. The rating sets list keys of `QUESTIONS`, and its
 * labels also serve to turn submitted values back into text. Renaming a value therefore changes
 * both what is offered and what is understood.
 */
import type { Answer } from '../../core/Answer';

/** The labels of a question's options, by their values. */
type Labels = Record<string, string>;

const TIGHT_OR_LOOSE = { tight: '偏紧', fit: '合适', loose: '偏松' };

/**
 * `satisfies` checks the shape while keeping the literal keys, from which `QuestionKey` is made.
 * The keys 'true' and 'false' of `fit` match a boolean answer once it is turned into text.
 */
export const QUESTIONS = {
  worn_times: ['穿着次数', { never: '没穿过', once: '穿过1次', twice: '穿过2次', more: '3次以上' }],
  fit: ['尺码', { true: '合身', false: '不合身' }],
  bust: ['胸围', TIGHT_OR_LOOSE],
  waist: ['腰围', TIGHT_OR_LOOSE],
  hips: ['臀围', TIGHT_OR_LOOSE],
  length: ['长度', { short: '偏短', fit: '合适', long: '偏长' }],
  loose_reason: ['整体偏松是因为？', { size_too_big: '尺码选大了', loose_cut: '版型宽松' }],
  style_issues: [
    '款式',
    { color: '颜色', design: '设计', pattern: '图案', hard_to_match: '难搭配' },
  ],
  liked_style: ['款式', { color: '颜色', design: '设计', slimming: '显瘦', easy_to_match: '百搭' }],
  quality_issues: ['质量', { fabric: '面料', workmanship: '做工', worn: '显旧', wrinkled: '易皱' }],
  liked_quality: [
    '质量',
    { fabric: '面料', workmanship: '做工', like_new: '很新', comfortable: '舒适' },
  ],
} satisfies Record<string, [title: string, labels: Labels]>;

export type QuestionKey = keyof typeof QUESTIONS;

/**
 * Complaints use these labels, although their question is keyed `quality_issues` like the one in
 * `QUESTIONS`. The two tables have no value in common.
 */
export const COMPLAINT_ISSUES: Labels = {
  stained: '有污渍',
  damaged: '破损',
  missing_parts: '配件缺失',
  pilling: '起球勾丝',
  out_of_shape: '变形',
  smelled: '有异味',
};

export const labelsOf = (key: QuestionKey): Labels => QUESTIONS[key][1];

export const toOptions = (labels: Labels) =>
  Object.entries(labels).map(([value, display]) => ({ value, display }));

const set = (group_name: string, keys: QuestionKey[]): Answer<'RatingQuestionSet'> => ({
  group_name,
  questions: keys.map((key) => ({
    key,
    display: QUESTIONS[key][0],
    options: toOptions(labelsOf(key)),
  })),
});

export const BODY_PARTS: QuestionKey[] = ['bust', 'waist', 'hips', 'length'];

export const ratingSets = (isClothing: boolean) => [
  set('worn_times', ['worn_times']),
  ...(isClothing ? [set('size', ['fit', ...BODY_PARTS])] : []),
  set('style', ['style_issues', 'liked_style']),
  set('quality', ['quality_issues', 'liked_quality']),
];

export const complaintSets: Answer<'RatingQuestionSet'>[] = [
  {
    group_name: 'quality',
    questions: [
      { key: 'quality_issues', display: '质量问题', options: toOptions(COMPLAINT_ISSUES) },
    ],
  },
];
