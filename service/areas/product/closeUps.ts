/*
 * Describes and draws the close-ups of a design's notable spots. One function lists the anchor,
 * picture address and texts of each spot; the other makes the square picture itself, shifting the
 * front view so that the spot lands in the middle.
 */
import type { Answer } from '../../core/Answer';
import { ownAddress } from '../../core/ownAddress';
import type { Sheet } from '../../pictures/Sheet';
import { place } from '../../wardrobe/cloth/shapes';
import type { Design } from '../../wardrobe/Design';
import { type Spot, type SpotName, spotsOf } from '../../wardrobe/spotsOf';

/** The picture takes 320 of the 375 points of a page, on which the points' fractions count. */
const PICTURE_SHARE = 320 / 375;

// biome-ignore format: a table
const TEXTS: Record<SpotName, [part: string, features: string[], categories: string[], attrs: string[]]> = {
  collar: ['领口', ['修饰颈部线条'], [], ['平整服帖']],
  cuff: ['袖口', ['利落袖型'], ['细密收边'], []],
  seam: ['腰线', ['高腰剪裁'], [], ['走线均匀']],
  fabric: ['面料', [], ['细腻质感'], ['亲肤透气']],
  hem: ['下摆', [], [], ['垂坠自然']],
  craft: ['细节', ['精致做工'], [], ['手工打磨']],
};

export function closeUpsOf(id: string, design: Design): Answer<'ProductDetailPhoto'>[] {
  return spotsOf(design).map(({ name, at: [x, y] }, index) => {
    const [part, ...lists] = TEXTS[name];
    const [features, categories, attrs] = lists.map((texts) =>
      texts.map((content) => ({ id: content, content })),
    );
    // Spots are given on a drawing 200 wide and 300 high. Only x is squeezed towards the middle,
    // because the picture is narrower than the page: x = 100 stays at 0.5, while x = 0 becomes 0.5
    // - 0.5 * 0.853 = 0.073.
    return {
      id: `${id}${index}`,
      anchor_x: 0.5 + (x / 200 - 0.5) * PICTURE_SHARE,
      anchor_y: y / 300,
      image: ownAddress(`/pictures/close-ups/${id}/${name}.webp`),
      product_part_name: part,
      product_detail_photo_features: features,
      product_detail_photo_categories: categories,
      product_detail_photo_attrs: attrs,
    };
  });
}

/** Cut out of the front view. */
export const drawCloseUp = (design: Design, { at: [x, y], side }: Spot): Sheet => ({
  width: side,
  height: side,
  content: place(side / 2 - x, side / 2 - y, 1, 0, design.draw('front')),
});
