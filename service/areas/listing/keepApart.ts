import minBy from 'lodash/minBy';
import type { Design } from '../../wardrobe/Design';

/** How far a piece may move forward, which also bounds the work. */
const REACH = 12;

const likeness = (one: Design, other: Design | undefined) =>
  Number(one.slotId === other?.slotId) + Number(one.colorFamily === other?.colorFamily);

/**
 * Reorders as little as it takes for each piece to differ in category and colour from its
 * neighbours in a grid of two columns, as far as the pieces allow.
 */
export function keepApart<Piece extends { design: Design }>(pieces: Piece[]): Piece[] {
  const waiting = [...pieces];
  const placed: Piece[] = [];
  for (;;) {
    const [beside, above] = [placed.at(-1)?.design, placed.at(-2)?.design];
    const next = minBy(
      waiting.slice(0, REACH),
      ({ design }) => 3 * likeness(design, beside) + likeness(design, above),
    );
    if (!next) return placed;
    waiting.splice(waiting.indexOf(next), 1);
    placed.push(next);
  }
}
