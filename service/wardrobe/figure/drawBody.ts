/*
 * Draws the bare figure in three layers for a pose. Arms and legs share one routine that turns a
 * table of girths into skin, a shaded inner side and two outlines; hands and feet are then set on
 * the limbs' ends. The tables use the same scale along the limb as the sleeves do.
 */
import { lineOf, stripOf } from '../cloth/folds';
import { bothSides, fill, type Point, stroke, symmetric } from '../cloth/shapes';
import { darken, lighten, outlineOf } from '../palette';
import { skinLine } from './drawHead';
import { eachLimb, edgesOf, type Girth, onLimb } from './limbs';
import type { Limb, Pose } from './proportions';

// biome-ignore format: a table
const ARM: Girth[] = [[0.14, 4.5, 3.6], [0.55, 3.9, 3.6], [1, 3.1, 3], [1.3, 3.2, 3], [1.75, 2.2, 2.1], [2, 1.9, 1.9]];
// biome-ignore format: a table
const LEG: Girth[] = [[0, 9, 9], [0.4, 8.2, 7.6], [0.88, 5.1, 4.9], [1.06, 4.6, 4.4], [1.34, 5.2, 4.6], [1.8, 2.7, 2.6], [2, 2.4, 2.4]];

const TORSO = symmetric('M0 42L4.2 42L4.3 51Q4.8 55.4 9 57.3L18 61.4L16.4 80Q16 92 12 107L0 107');
/**
 * The path is left open at the wrist, so no line crosses it, and its 1.9 to each side matches the
 * last girth of `ARM`. `FOOT` and `LEG` meet in the same way at 2.4.
 */
const HAND =
  'M1.9 -.3Q3.3 4 3 8Q2.4 12.6 .2 15.4Q-1 15.6-.8 13.6L-1 8Q-2 10-2.9 10.2Q-3.5 9.6-3 7Q-3 3-1.9 -.3';
const FOOT = 'M2.4 -.3Q3 2 2.8 4L3.3 11L0 16L-3.3 11L-2.8 4Q-3 2-2.4 -.3';
const PUMP =
  'M3 5.5Q4.4 11 3.2 14Q1.6 17.6 0 18.4Q-1.6 17.6-3.2 14Q-4.4 11-3 5.5Q-2.6 12.4 0 12.6Q2.6 12.4 3 5.5Z';

/** Her skin in layers: legs and torso go under the clothes, forearms over them. */
export function drawBody(skin: string, shoes: string, pose: Pose) {
  const line = skinLine(skin);
  const shadow = darken(skin, 0.09);
  const flesh = (path: string) =>
    `<path d="${path}" fill="${skin}" stroke="${line}" stroke-width=".42"/>`;

  // Open at both ends, so that no line crosses where it joins the next part.
  const limbOf = (limb: Limb, girths: Girth[], from: Point[] = []) => {
    const { outer, inner } = edgesOf(limb, girths);
    // The shade covers the inner side from 45% of its width outwards: at the elbow, from 1.35 to
    // 3.
    const shade = edgesOf(
      limb,
      girths.map(([along, out, inward]) => [along, out, inward * 0.45]),
    ).inner;
    return (
      fill(stripOf([...from, ...outer], inner), skin) +
      fill(stripOf(shade, inner), shadow, 0.6) +
      stroke(lineOf([...from, ...outer]) + lineOf(inner), line, 0.42)
    );
  };
  const pump = `<path d="${PUMP}" fill="${shoes}" stroke="${outlineOf(shoes)}" stroke-width=".42"/>${stroke('M-1.8 14Q-1.2 15.8-.4 16.6', lighten(shoes, 0.5), 0.4)}`;

  // The torso layer holds the whole arm, and the forearms repeat it from the second girth down.
  // Both read `ARM`, so the edges coincide where the two layers meet. The unstroked patch at the
  // shoulder hides the torso's outline under the arm.
  return {
    legs: eachLimb(pose.legs, (leg) => limbOf(leg, LEG) + onLimb(leg, 2, flesh(FOOT) + pump)),
    torso:
      flesh(TORSO) +
      eachLimb(
        pose.arms,
        (arm) =>
          fill('M13 60L19 62L19 74L15 80L13 80Z', skin) +
          limbOf(arm, ARM, [
            [14, 59.6],
            [19.4, 62.4],
          ]),
      ) +
      fill('M-4.1 43H4.1V47Q1 51-4.1 48.6Z', shadow) +
      bothSides(stroke('M2 60.6Q5 59.4 9.5 60', line, 0.26, 0.6)),
    forearms: eachLimb(
      pose.arms,
      (arm) =>
        limbOf(arm, ARM.slice(1)) +
        onLimb(arm, 2, flesh(HAND) + stroke('M1.5 9Q1.2 12 .2 14', line, 0.22)),
    ),
  };
}
