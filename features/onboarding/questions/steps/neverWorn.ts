import type { SubQuestion } from '../../kit/questionDocument';

type Categories = (string | number)[];

export type Group = SubQuestion<Categories>;
type Tile = NonNullable<Group['buttons']>[number];

/** A kind of garment that she never wears. */
interface RuledOut {
  group?: string;
  label?: string;
  categories: string[];
}

/** She can't rule out so much that nothing is left to send her. */
export const CAPS: Record<string, number> = { 上衣: 3, 外套: 2 };

const toEntry = (group: Group, tile: Tile): RuledOut => ({
  group: group.tips,
  label: tile.tips,
  categories: tile.value.map(String),
});

/** Each tile that has a saved category, with only those that are saved. */
export const preselect = (groups: Group[], saved: string[]): RuledOut[] =>
  groups
    .flatMap((group) => (group.buttons ?? []).map((tile) => toEntry(group, tile)))
    .map((entry) => ({ ...entry, categories: entry.categories.filter((id) => saved.includes(id)) }))
    .filter(({ categories }) => categories.length > 0);

/** In a full group the earliest choice makes room. */
export function toggleTile(chosen: RuledOut[], group: Group, tile: Tile): RuledOut[] {
  if (chosen.some(({ label }) => label === tile.tips)) {
    return chosen.filter(({ label }) => label !== tile.tips);
  }
  const ofGroup = chosen.filter((entry) => entry.group === group.tips);
  const dropped = ofGroup.length >= (CAPS[group.tips ?? ''] ?? Infinity) && ofGroup[0];
  return [...chosen.filter((entry) => entry !== dropped), toEntry(group, tile)];
}
