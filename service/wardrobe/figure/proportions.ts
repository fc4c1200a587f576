import type { Point } from '../cloth/shapes';

// Clothes and their wearer share one space: x counts from her middle, y from the top of the sheet.
export const WAIST = 108;

/** An arm or a leg on the right of the sheet: where it starts, bends and ends. */
export type Limb = [root: Point, joint: Point, end: Point];

// biome-ignore format: one line a limb
export const ARMS = {
  hanging: [[18, 66], [25.5, 106], [33, 144]],
  onHip: [[18, 66], [38, 99], [22, 123]],
  spread: [[18, 66], [29, 103], [35, 138]],
} satisfies Record<string, Limb>;

// biome-ignore format: one line a limb
export const LEGS = {
  standing: [[10.5, 136], [7.4, 200], [5.6, 266]],
  aside: [[10.5, 136], [9, 200], [12.5, 265]],
  forward: [[10.5, 136], [4.6, 201], [2.6, 269]],
  spread: [[10.5, 136], [12, 200], [13.5, 266]],
} satisfies Record<string, Limb>;

/** Left, then right; the left ones are drawn mirrored. */
export interface Pose {
  arms: [Limb, Limb];
  legs: [Limb, Limb];
}

export const ON_HANGER: Pose = {
  arms: [ARMS.spread, ARMS.spread],
  legs: [LEGS.spread, LEGS.spread],
};
