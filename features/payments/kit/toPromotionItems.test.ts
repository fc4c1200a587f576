/*
 * Checks which promotion each plan turns into, and that the order of the plans is kept.
 */
import { toPromotionItems } from './toPromotionItems';

test('a banner wins over a label, and a plan with neither is dropped', () => {
  // The first plan has both kinds of fields, so its label must vanish.
  const label = { label_text: '多件多折', display_title: '2件9折' };
  const banner = { new_banner_url: 'b', new_banner_width: 3, new_banner_height: 1 };
  expect(
    toPromotionItems([
      { ...label, ...banner, landing_page_url: 'l' },
      { display_title: 'x' },
      label,
    ]),
  ).toEqual([
    { type: 'image', url: 'b', width: 3, height: 1, linkUrl: 'l' },
    { type: 'labelText', label: '多件多折', content: '2件9折' },
  ]);
});
