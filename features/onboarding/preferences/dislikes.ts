import { CAPS, type Group } from '../questions/steps/neverWorn';

export type { Group };

import { COLOR, ORNAMENT, PRINTING } from './dislikeOptions';

export const FILTER_SECTIONS = [
  { key: 'accessory_categories', title: '配饰', choices: ORNAMENT, cap: 3 },
  { key: 'clothing_colors', title: '颜色', choices: COLOR, cap: 4 },
  { key: 'prints', title: '印花', choices: PRINTING, cap: 3 },
] as const;

/** The chosen labels of each clothing group, by its title. */
export type GroupLabels = Record<string, string[]>;

/** What is chosen in each section, by its key. */
export type Dislikes = GroupLabels & Record<(typeof FILTER_SECTIONS)[number]['key'], string[]>;

export function toSection({ tips: title = '', buttons = [] }: Group) {
  const choices = buttons.map(({ tips = '' }) => ({ text: tips, value: tips }));
  return { key: title, title, choices, cap: CAPS[title] };
}

/** At the cap her earliest choice makes room. */
export function toggleCapped(chosen: readonly string[], value: string, cap = Infinity): string[] {
  if (chosen.includes(value)) return chosen.filter((other) => other !== value);
  return [...chosen.slice(chosen.length >= cap ? 1 : 0), value];
}

/** An option counts as chosen as soon as one of its categories is saved. */
export const savedLabels = (groups: Group[], savedCategories: string[]): GroupLabels =>
  Object.fromEntries(
    groups.map(({ tips: title = '', buttons = [] }) => [
      title,
      buttons
        .filter(({ value }) => value.some((id) => savedCategories.includes(String(id))))
        .map(({ tips = '' }) => tips),
    ]),
  );

export const toCategories = (groups: Group[], labels: GroupLabels): string[] =>
  groups.flatMap(({ tips: title = '', buttons = [] }) =>
    buttons
      .filter(({ tips = '' }) => labels[title]?.includes(tips))
      .flatMap(({ value }) => value.map(String)),
  );
