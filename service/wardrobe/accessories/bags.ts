/** Every bag hangs from (0, -75) and stands on y = 70. */

import { bothSides, times } from '../cloth/shapes';
import type { Accessory } from './Accessory';
import {
  around,
  at,
  box,
  chain,
  cord,
  crease,
  darker,
  dot,
  GOLD,
  lighter,
  line,
  oval,
  patterned,
  SILVER,
  shape,
  shine,
  stitches,
  stroke,
  wash,
} from './pen';

export const flapBag = (hide: string): Accessory => ({
  focus: [8, 8],
  alone: [
    cord('M-30-26C-34-90 34-90 30-26', darker(hide, 0.08), 6),
    stitches('M-30-30C-33-88 33-88 30-30', hide),
    bothSides(box(44, 68, 10, 5, GOLD, 2) + box(25, -31, 10, 11, GOLD, 2)),
    shape('M-54-22H54L68 60Q69 70 58 70H-58Q-69 70-68 60Z', hide),
    wash('M-61 20Q0 52 61 20L62 28Q0 60-62 28Z', darker(hide)),
    stitches('M-57 30L-62 59Q-63 65-56 65H56Q63 65 62 59L57 30', hide),
    shape('M-50-24H50Q55-24 56-18L61 20Q0 50-61 20L-56-18Q-55-24-50-24Z', lighter(hide, 0.1)),
    stitches('M-51-18L-55 17Q0 44 55 17L51-18', hide),
    box(-10, 22, 20, 21, GOLD, 4),
    box(-6, 30, 12, 5, lighter(GOLD, 0.5), 2.5),
    line('M30-21Q38-12 40 0'),
    shape('M40-2L47 12L41 17L34 13Z', darker(hide)),
  ].join(''),
});

export const crescentBag = (hide: string): Accessory => ({
  focus: [34, 4],
  alone: [
    cord('M-58-8C-52-98 52-98 58-8', hide, 6),
    at(47, -43, box(-6, -6, 12, 12, SILVER, 2) + line('M0-4V4'), 1, -25),
    bothSides(cord(oval(58, -6, 5, 5), SILVER, 2)),
    shape('M-64-2Q0 32 64-2C84 40 46 70 0 70S-84 40-64-2Z', hide),
    wash('M69 22C68 52 36 69 0 69S-68 52-69 22C-56 72 56 72 69 22Z', darker(hide)),
    stroke('M-62 3Q0 36 62 3', darker(hide, 0.5), 2.2, '.2 2.8'),
    stitches('M-65 11Q0 46 65 11M-65 16C-68 46-36 64 0 64S68 46 65 16', hide),
    cord('M46 11L48 20', SILVER, 2),
    at(49, 20, box(-3, 0, 6, 19, darker(hide), 3), 1, -8),
    box(-9, 42, 18, 5, SILVER, 1.5),
  ].join(''),
});

const QUILTED = 'M-58-14H58Q66-14 66-6V60Q66 70 56 70H-56Q-66 70-66 60V-6Q-66-14-58-14Z';

export function quiltedBag(hide: string): Accessory {
  const quilting = stroke(
    times(
      13,
      (index) =>
        `M${-154 + index * 22} -18l88 88M${-110 + index * 22} -18l-88 88M${index * 22} -18l-88 88`,
    ),
    lighter(hide, 0.26),
    0.8,
  );
  return {
    focus: [14, 14],
    alone: [
      chain('M-44-12C-34-98 34-98 44-12', GOLD, 3.4),
      patterned(QUILTED, darker(hide, 0.3), quilting),
      patterned(
        'M-58-15H58Q67-15 67-6V30Q67 38 58 39L0 48L-58 39Q-67 38-67 30V-6Q-67-15-58-15Z',
        hide,
        quilting,
      ),
      bothSides(dot(40, -6, 4.5, GOLD) + dot(40, -6, 2, hide)),
      chain('M-40-6C-26-78 26-78 40-6', GOLD, 3.4),
      shape(oval(0, 42, 11, 8), GOLD),
      box(-6, 40, 12, 4, lighter(GOLD, 0.5), 2),
    ].join(''),
  };
}

export function basketBag(straw: string): Accessory {
  const hide = '#a9714a';
  const weave = times(12, (row) =>
    stroke(
      `M${-80 - (row % 2) * 4} ${-24 + row * 8}q84 14 168 0`,
      darker(straw, 0.2),
      3,
      '3.5 5.5',
    ),
  );
  return {
    focus: [24, -4],
    alone: [
      cord('M-22-24C-22-82 30-82 30-24', darker(hide), 3.5),
      shape(oval(0, -22, 72, 7), darker(straw, 0.3)),
      patterned(
        'M-72-22Q0-8 72-22L54 62Q52 70 42 70H-42Q-52 70-54 62Z',
        straw,
        weave + stroke('M-70 40Q0 52 70 40', '#fbf5e8', 9),
      ),
      cord('M-71-21Q0-8 71-21', lighter(straw), 3.5),
      cord('M-27 2V-20C-27-92 27-92 27-20V2', hide, 4),
      bothSides(shape('M22-2H32V12L27 18L22 12Z', hide) + dot(27, 7, 1.8, GOLD)),
      line('M29-18Q42-10 44 6M29-18Q48-16 54-2'),
      dot(44, 11, 6.5, '#dd7f62') + dot(55, 3, 5.5, '#fbf5e8'),
    ].join(''),
  };
}

export const bucketBag = (hide: string): Accessory => ({
  focus: [6, 2],
  alone: [
    cord('M-38-22C-42-92 42-92 38-22', darker(hide), 5),
    shape('M-42-30Q0-42 42-30L0-16Z', darker(hide, 0.45)),
    shape(
      'M-42-30Q-32-22-22-28Q-11-20 0-27Q11-20 22-28Q32-22 42-30L37-10C52 14 55 40 52 62Q0 78-52 62C-55 40-52 14-37-10Z',
      hide,
    ),
    bothSides(
      wash('M20-8Q34 14 33 44Q26 16 16-8Z', darker(hide, 0.25)) +
        crease('M22-28L19-10Q33 14 33 42'),
    ),
    shape('M-53 50Q0 66 53 50L52 62Q0 78-52 62Z', darker(hide, 0.2)),
    stitches('M-50 56Q0 71 50 56', hide),
    bothSides(
      dot(28, -12, 3.4, GOLD) +
        dot(11, -10, 3.4, GOLD) +
        cord('M37-13L28-12M11-10L0-4Q8 10 9 26', lighter(hide, 0.15), 2),
    ),
    box(-5, -7, 10, 8, lighter(hide, 0.15), 2),
    bothSides(
      shape('M6 29H12L15 46H4Z', lighter(hide, 0.15)) +
        crease('M8 32L7.5 45M10 32L11.5 45') +
        box(5.5, 24, 7, 6, GOLD, 1.5),
    ),
  ].join(''),
});

export const cloudBag = (hide: string): Accessory => ({
  focus: [16, 14],
  alone: [
    chain('M-46 2C-30-100 30-100 46 2', GOLD, 1.8),
    shape(
      'M-52 0Q0-26 52 0C76 14 82 44 66 58Q54 70 34 68Q18 73 0 70Q-18 73-34 68Q-54 70-66 58C-82 44-76 14-52 0Z',
      hide,
    ),
    bothSides(
      wash(
        'M10-6Q22 24 17 56Q14 22 4-6ZM28-2Q50 22 46 54Q40 22 22-4ZM44 2Q68 20 66 42Q60 20 40 2Z',
        darker(hide, 0.12),
      ) + crease('M10-6Q22 24 17 56M28-2Q50 22 46 54M44 2Q68 20 66 42M19-4Q27 10 29 24'),
    ),
    cord('M-52 1Q0-24 52 1', lighter(hide, 0.2), 7),
    crease(times(9, (index) => `M${-40 + index * 10} ${-14 + (index - 4) ** 2 * 0.45}v5`)),
    bothSides(dot(4.5, -20, 4.5, GOLD)),
    shine('M-62 26Q-66 36-63 46'),
  ].join(''),
});

export const saddleBag = (hide: string): Accessory => ({
  focus: [10, 20],
  alone: [
    cord('M-56 0C-62-100 62-100 56 0', darker(hide), 5),
    stroke('M-49-39Q-42-55-28-65', darker(hide, 0.7), 1.4, '.1 7'),
    bothSides(cord(oval(57, -4, 5, 6), GOLD, 2)),
    shape('M-54-14H54V18C54 54 30 70 0 70S-54 54-54 18Z', darker(hide, 0.12)),
    shape('M-50-18H50Q56-18 56-12V8C56 38 30 52 0 52S-56 38-56 8V-12Q-56-18-50-18Z', hide),
    stitches('M-51-13V8C-51 35-27 47 0 47S51 35 51 8V-13', hide),
    shape('M-7-18H7V56L0 63L-7 56Z', darker(hide, 0.08)),
    stitches('M-4-15V54M4-15V54', hide),
    cord('M-11 22H11V30A11 11 0 0 1-11 30Z', GOLD, 2.6),
    cord('M0 22V33', GOLD, 1.6),
  ].join(''),
});

export const roundBag = (hide: string): Accessory => ({
  focus: [16, -18],
  alone: [
    cord('M-28-36C-40-88 40-88 28-36', '#d8b27c', 7),
    stroke('M-28-36C-40-88 40-88 28-36', '#8d6238', 8, '.01 14'),
    stroke('M-28-36C-40-88 40-88 28-36', '#d8b27c', 5.5),
    bothSides(cord(oval(27, -30, 4, 5), GOLD, 2)),
    dot(5, 18, 52, darker(hide, 0.2)),
    dot(-1, 18, 52, hide),
    at(
      -1,
      18,
      around(20, crease('M0-13V-44')) +
        stitches(oval(0, 0, 47, 47), hide) +
        dot(0, 0, 10, GOLD) +
        dot(0, 0, 5.5, lighter(hide, 0.6)),
    ),
  ].join(''),
});
