/*
 * Serves a fixed set of questions as JSON and tells the app where to fetch it. The address and the
 * route share FAQ_PATH and so stay in step.
 */
import type { Area } from '../core/Area';
import { ownAddress } from '../core/ownAddress';

const FAQ_PATH = '/hps/faq.json';

/**
 * Each type in questionsCategory must be a key of questionsData, as 'totes' is, or the category
 * would have no questions.
 */
const faq = {
  questionsCategory: [
    { title: '会员', type: 'membership' },
    { title: '衣箱\n与归还', type: 'totes' },
  ],
  questionsData: {
    membership: [
      { title: '1. 会员期从哪天开始计算？', content: ['从首个衣箱寄出的那天开始。'] },
      { title: '2. 可以暂停会员吗？', content: ['可以。', '暂停期间不计入会员期。'] },
    ],
    totes: [
      { title: '1. 衣服需要洗好再归还吗？', content: ['不需要，我们会统一清洗消毒。'] },
      { title: '2. 怎样归还衣箱？', content: ['在衣箱页预约上门取件，运费由我们承担。'] },
    ],
  },
};

export const help: Area = {
  resolvers: {
    Query: { faq_version: () => ({ id: '1', version: 1, url: ownAddress(FAQ_PATH) }) },
  },
  routes(service) {
    service.get(FAQ_PATH, async () => faq);
  },
};
