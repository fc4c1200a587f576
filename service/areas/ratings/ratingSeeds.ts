/*
 * Prepares a sample tote for rating according to the `toteToRate` flag. The extra pieces are added
 * first, then the chosen state is applied through the same functions that handle a member's own
 * ratings and complaints, so the seeded records have the same form as hers.
 */
import { seedFlag, type World } from '../../core/World';
import { productPhoto } from '../../pictures/addresses';
import { inSampleSize } from '../catalogue/sampleProducts';
import { addFreePurchase, addItems } from '../totes/makeTote';
import type { Tote } from '../totes/Tote';
import { complainOf, rateGarment } from './verdicts';

/** Her tote also holds earrings and a free-purchase piece, and offers a reward for rating it. */
export const toteToRate = seedFlag('toteToRate', [null, 'unrated', 'halfRated', 'complained']);

export function seedRatings(world: World, tote: Tote) {
  const state = toteToRate.of(world);
  if (!state) return;
  addItems(tote, [inSampleSize('114')]);
  addFreePurchase(tote, [inSampleSize('110')]);
  tote.display_rate_incentive_guide = true;

  // Only 'halfRated' takes two items, the other states none. The answers give '不合身' and '腰围偏松', a
  // liked style at 5, and a quality of 3 that falls short of the 4 needed.
  for (const item of tote.tote_products.slice(0, state === 'halfRated' ? 2 : 0)) {
    rateGarment(item, {
      worn_times: 'twice',
      fit: false,
      waist: 'loose',
      style_score: 5,
      liked_style: ['color', 'slimming'],
      quality_score: 3,
      quality_issues: ['wrinkled'],
      expensiveness_score: 4,
      comment: '同事都问是哪里买的，就是坐久了容易皱。',
    });
  }

  const [first] = tote.tote_products;
  if (state !== 'complained' || !first) return;
  complainOf(first, {
    quality_issues: ['missing_parts'],
    quality_photo_urls: (['front', 'detail'] as const).map((view) =>
      productPhoto(first.product, view, 'giant'),
    ),
    question_description: '收到时少了一颗纽扣。',
  });
  tote.other_product_feedback = '这次的包装盒有点压扁了。';
}
