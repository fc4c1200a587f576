/** Counts round and round the list, and backwards from its end for a negative `n`. */
export function nth<Item>(list: readonly Item[], n: number): Item {
  const item = list.at(n % list.length);
  if (item === undefined) throw new Error(`A list of ${list.length} has no item ${n}.`);
  return item;
}

export const first = <Item>(list: readonly Item[]) => nth(list, 0);
export const last = <Item>(list: readonly Item[]) => nth(list, -1);
