/*
 * Builds the markup of a dressed figure standing in front of a setting. The variant picks the
 * tints, one of the settings and a small sideways offset of the figure. Each setting is one long
 * string of shapes on a sheet of 200 × 300, joined from back to front, so that a later shape
 * covers an earlier one and moving a line changes what is hidden. The framing redraws nothing: it
 * shifts the finished drawing and returns the size of the window to show.
 */
import { nth } from '../core/nth';
import { drawWearer } from '../wardrobe/accessories/drawWearer';
import { at, box, dot, oval, stroke, wash } from '../wardrobe/accessories/pen';
import { times } from '../wardrobe/cloth/shapes';
import type { Design } from '../wardrobe/Design';
import { darken, lighten, mix } from '../wardrobe/palette';
import { type Tints, tintsOf } from './backdrops';
import { cloud, frond, gulls, pottedPlant, tree } from './plants';
import type { Sheet } from './Sheet';

const IRON = '#6b625e';
const WOOD = '#c9a47c';
const WHITE = '#fffdf9';

/**
 * Fills the full width from y down to the foot of the sheet: a y of 244 gives a box 56 high. A
 * second call covers the lower part of the first, so a setting must call it with a rising y.
 */
const below = (y: number, color: string) => box(0, y, 200, 300 - y, color);

/**
 * The three panes are 54 wide and 58 apart, so strips of the dark box behind them show as a frame.
 * A lamp hangs at 42 + index * 58, the middle of its pane, as 15 + 54 / 2 = 42.
 */
const cafe = ({ wall, deep, leaves, ink }: Tints) =>
  below(0, wall) +
  box(10, 36, 180, 160, mix(ink, deep, 0.6)) +
  times(3, (index) => box(15 + index * 58, 41, 54, 150, '#f3e9d9')) +
  times(3, (index) =>
    at(
      42 + index * 58,
      78,
      stroke('M0-40V0', IRON, 0.6) + dot(0, 8, 3, '#fbd98c') + wash('M-9 8A9 9 0 0 1 9 8Z', deep),
    ),
  ) +
  times(10, (index) =>
    wash(`M${index * 20} 0h20V34a10 9 0 0 1-20 0Z`, index % 2 ? WHITE : darken(deep, 0.1)),
  ) +
  below(244, '#e3d9cd') +
  at(
    168,
    262,
    stroke('M0-66V-4M-14 0Q0-10 14 0', IRON, 1.8) +
      box(-26, -70, 52, 4, WHITE, 2) +
      wash('M-14-80h11q0 10-5.5 10t-5.5-10Z', darken(deep, 0.2)) +
      at(10, -70, pottedPlant(leaves, WOOD), 0.28),
  ) +
  at(18, 256, pottedPlant(leaves, '#cf9478'), 0.9);

function street({ wall, deep, leaves, sun }: Tints) {
  // Sets the windows in two columns: the lowest bit of the index picks the column, the rest the
  // row. With 3 rows, index 5 lands at x + 28 and y + 88.
  const windows = (x: number, y: number, rows: number) =>
    times(rows * 2, (index) =>
      at(
        x + (index % 2) * 28,
        y + (index >> 1) * 44,
        wash('M0 28V8a8 8 0 0 1 16 0V28Z', WHITE, 0.85) +
          stroke('M-2 22H18M-2 28H18M2 22v6m4-6v6m4-6v6m4-6v6', IRON, 0.5),
      ),
    );
  // The middle house comes before its neighbours, which overlap its sides. The houses end between
  // 242 and 248, so the pavement from 234 must follow them to hide their feet.
  return (
    below(0, '#eaf1f4') +
    at(112, 24, cloud(WHITE), 0.8) +
    box(60, 76, 80, 170, mix(wall, sun, 0.35)) +
    windows(76, 90, 3) +
    box(0, 22, 66, 220, deep) +
    box(0, 18, 70, 5, darken(deep, 0.1)) +
    windows(10, 38, 4) +
    box(136, 48, 64, 200, mix(wall, deep, 0.5)) +
    box(132, 44, 68, 5, deep) +
    windows(147, 62, 4) +
    below(234, '#e5dfd8') +
    stroke('M0 252H200M0 278H200M40 234L10 300M100 234V300M160 234L190 300', '#d7cfc6', 0.7) +
    at(
      174,
      250,
      stroke('M0 0V-140', IRON, 1.8) +
        wash('M-5-140L-8-157H8L5-140Z', '#fbe6b0') +
        wash('M-10-157L0-165L10-157Z', IRON),
    ) +
    at(16, 246, tree(leaves, IRON), 0.95)
  );
}

/**
 * The dots at the end are scattered by remainders, not at random, so they stay put between
 * renderings. Even ones fall at the left edge, odd ones at the right: index 3 gives x = 176 + 21
 * and y = 246 + 3.
 */
const park = ({ wall, deep, leaves, sun }: Tints) =>
  below(0, wall) +
  dot(150, 44, 18, sun) +
  wash('M0 170Q60 136 120 164T200 150V300H0Z', lighten(leaves, 0.55)) +
  at(176, 200, tree(lighten(leaves, 0.3), '#a08c78'), 1.2) +
  wash('M0 204Q100 186 200 206V300H0Z', lighten(leaves, 0.36)) +
  wash('M112 196Q40 230 20 300H180Q120 240 130 196Z', '#f2e8d6') +
  at(22, 226, tree(mix(leaves, deep, 0.4), '#8f7a66'), 2.05) +
  at(
    172,
    236,
    stroke('M-20 0V-32M20 0V-32', IRON, 1.4) +
      times(3, (index) => box(-26, -32 + index * 7.5, 52, 4.5, WOOD, 1)),
  ) +
  times(14, (index) =>
    dot(
      (index % 2 ? 176 : 2) + ((index * 7) % 22),
      246 + ((index * 17) % 48),
      1.6,
      index % 3 ? WHITE : sun,
    ),
  );

/**
 * The pale arch is 3 units smaller than the wooden one beneath it, which leaves a frame. In the
 * same way the floor from 244 leaves 4 units of the white strip from 240.
 */
const room = ({ wall, deep, leaves, sun }: Tints) =>
  below(0, mix(wall, deep, 0.35)) +
  wash('M10 244V70a33 33 0 0 1 66 0V244Z', WOOD) +
  wash('M13 241V70a30 30 0 0 1 60 0V241Z', '#f1f5f5') +
  stroke('M22 96L48 62M22 112L58 66', WHITE, 3) +
  at(
    144,
    52,
    box(0, 0, 42, 54, WOOD) +
      box(2, 2, 38, 50, WHITE) +
      dot(25, 19, 8, sun) +
      wash('M7 46V36a12 12 0 0 1 24 0V46Z', deep),
  ) +
  below(240, WHITE) +
  below(244, '#e2cbad') +
  wash(oval(100, 279, 88, 16), lighten(wall, 0.4)) +
  at(
    172,
    232,
    at(0, 0, frond(leaves), 0.95, -4) +
      at(0, 0, frond(lighten(leaves, 0.25)), 0.7, 30) +
      wash('M-14-2H14L11 26H-11Z', darken(deep, 0.1)),
  );

/**
 * The glints on the water form a single path, spread by remainders: index 5 yields "M145 167h22".
 * The sand repeats the white shape about 8 units lower, so a white edge remains above it.
 */
const beach = ({ wall, deep, leaves, sun }: Tints) =>
  below(0, wall) +
  dot(46, 108, 30, sun) +
  at(48, 44, cloud(WHITE), 0.8) +
  at(20, 70, gulls(IRON)) +
  below(128, mix(deep, '#a9cfd8', 0.8)) +
  stroke(
    times(
      14,
      (index) => `M${(index * 67) % 190} ${136 + ((index * 19) % 64)}h${10 + (index % 3) * 6}`,
    ),
    '#ffffffa0',
    0.9,
  ) +
  wash('M0 206Q50 196 100 210T200 208V300H0Z', WHITE) +
  wash('M0 214Q50 204 100 219T200 215V300H0Z', '#f1e0c4') +
  at(210, -8, frond(leaves), 0.95, -128) +
  at(212, 6, frond(lighten(leaves, 0.25)), 0.95, -158);

/**
 * The variant chooses by position, so a new order gives existing variants another setting.
 */
const PLACES = [cafe, street, park, room, beach];

/** What a photo of each shape shows of the whole sheet. */
export const FRAMINGS = {
  tall: { left: 0, top: 0, width: 200, height: 300 },
  upright: { left: 1, top: 26, width: 198, height: 264 },
  square: { left: 0, top: 20, width: 200, height: 200 },
  portrait: { left: 74, top: 30, width: 52, height: 52 },
};

export type Framing = keyof typeof FRAMINGS;

export function drawCustomerPhoto(
  wearing: Design[],
  variant: number,
  framing: Framing = 'tall',
): Sheet {
  const { left, top, width, height } = FRAMINGS[framing];
  const tints = tintsOf(variant);
  const isPortrait = framing === 'portrait';
  // A portrait shows little beyond the head, so it gets a plain ground in place of a setting.
  const place = isPortrait ? below(0, tints.deep) : nth(PLACES, variant)(tints);
  // The offset is 4, 8 or 12, depending on the variant. A portrait keeps to 8, because 8 + 100 *
  // 0.92 = 100 puts the figure's middle in the middle of its window, which runs from 74 to 126.
  const her = at(isPortrait ? 8 : 4 + (variant % 3) * 4, 22, drawWearer(wearing, variant), 0.92);
  // The window's corner moves to (0, 0): "square" shows the heights from 20 to 220.
  return { width, height, content: at(-left, -top, place + her) };
}
