import type { Maybe } from '../records';

const CUP_OFFSETS = new Map(Object.entries({ A: 10, B: 13, C: 15, D: 18, E: 20 }));

/** The upper-bust measure of a bra size. The cups beyond E have none. */
export function COUNT_BUST_SIZE(band: Maybe<number>, cup: Maybe<string>): number | undefined {
  const offset = CUP_OFFSETS.get(cup ?? '');
  return band && offset ? band + offset : undefined;
}
