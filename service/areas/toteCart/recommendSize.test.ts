/*
 * Checks the recommended size and the message for the smallest size against what a customer has
 * told. The first test walks the size table itself; the second covers measures that are missing,
 * contradictory or too large.
 */
import type { Answer } from '../../core/Answer';
import { clothes, inSampleSize } from '../catalogue/sampleProducts';
import type { Customer } from '../customers/sampleCustomers';
import { describeSizes, recommendSize } from './recommendSize';

const wearing = (style: Answer<'Style'>) => ({ style }) as Customer;

test('whoever just fits a row of the size table is recommended that size', () => {
  for (const product of clothes) {
    for (const size of product.product_sizes) {
      for (const end of ['min', 'max'] as const) {
        const customer = wearing({
          bust_size_number: size[`bust_${end}_tolerance`],
          waist_size: size[`waist_${end}_tolerance`],
          hip_size_inches: size[`hips_${end}_tolerance`],
        });
        // Both ends of a row must lead to that very size, so the upper limit is inclusive and the
        // smallest value of a row must exceed the limit of the size before it.
        expect(recommendSize(customer, product)).toBe(size);
      }
    }
  }
});

const SHIRT = '102';
const TROUSERS = '106';
const WITH_3XL = '108';
const FREE_SIZE = '124';

// The part that needs the largest size decides. A bust of 80 fits the shirt's XS, but a waist of
// 70 asks for M, so XS is two steps too small at the waist. A hip of 99 changes nothing for a
// shirt, and a told top_size goes before weight.
test.each<[told: Answer<'Style'>, id: string, size: string | undefined, fitOfSmallest: string]>([
  [{ bust_size_number: 80, waist_size: 70 }, SHIRT, 'M', '腰围偏小，可能穿不下'],
  [{ bust_size_number: 80, waist_size: 60, hip_size_inches: 99 }, SHIRT, 'XS', '胸围合身'],
  [{ waist_size: 62, hip_size_inches: 87 }, TROUSERS, 'S', '臀围略紧'],
  [{ bust_size_number: 120 }, SHIRT, undefined, '胸围偏小，可能穿不下'],
  [{ bust_size_number: 93 }, FREE_SIZE, undefined, '胸围略紧'],
  [{ top_size: 'Small' }, FREE_SIZE, 'OS', '胸围合身'],
  [{ top_size: 'Small', waist_size: 70 }, SHIRT, 'M', '腰围偏小，可能穿不下'],
  [{ top_size: 'Small', waist_size: 60 }, SHIRT, 'S', '胸围略紧'],
  [{ top_size: 'Small', bra_size: 75, cup_size: 'B' }, SHIRT, 'M', '胸围偏小，可能穿不下'],
  [{ top_size: 'Small', weight: 40 }, TROUSERS, 'S', '腰围略紧'],
  [{ bust_size_number: 110, waist_size: 94 }, WITH_3XL, 'XXXL', '胸围偏小，可能穿不下'],
  [{ weight: 80 }, WITH_3XL, 'XXXL', '胸围偏小，可能穿不下'],
])('who tells %j wears %s in %s', (style, id, size, fitOfSmallest) => {
  const fit = describeSizes(wearing(style), inSampleSize(id).product);
  expect(fit.recommended_size?.abbreviation).toBe(size);
  expect(fit.product_sizes?.[0]?.realtime_fit_message).toBe(fitOfSmallest);
});
