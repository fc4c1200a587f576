import { between, flipped, type Point } from '../cloth/shapes';
import type { Limb } from './proportions';

/** How far along a limb (0 at its root, 1 at the joint, 2 at its end), and its reach to each side. */
export type Girth = [along: number, outer: number, inner: number];

const angleOf = (from: Point, to: Point) => Math.atan2(to[0] - from[0], to[1] - from[1]);

/** The point on the limb, and its angle from the vertical. */
export function alongLimb([root, joint, end]: Limb, along: number) {
  const [from, to, share] = along < 1 ? [root, joint, along] : [joint, end, along - 1];
  const bend = along === 1 ? 0.5 : Number(along > 1);
  return {
    x: between(from[0], to[0], share),
    y: between(from[1], to[1], share),
    angle: between(angleOf(root, joint), angleOf(joint, end), bend),
  };
}

/** The point `out` from the limb's middle; a negative one lies towards the body. */
export function besideLimb(limb: Limb, along: number, out: number): Point {
  const { x, y, angle } = alongLimb(limb, along);
  return [x + out * Math.cos(angle), y - out * Math.sin(angle)];
}

export const edgesOf = (limb: Limb, girths: Girth[]) => ({
  outer: girths.map(([along, outer]) => besideLimb(limb, along, outer)),
  inner: girths.map(([along, , inner]) => besideLimb(limb, along, -inner)),
});

/** Draws content whose origin is on the limb and whose y runs along it. */
export function onLimb(limb: Limb, along: number, content: string) {
  const { x, y, angle } = alongLimb(limb, along);
  return `<g transform="translate(${x} ${y}) rotate(${(-angle * 180) / Math.PI})">${content}</g>`;
}

export const eachLimb = ([left, right]: [Limb, Limb], draw: (limb: Limb) => string) =>
  draw(right) + flipped(draw(left));
