import { reporter } from '../reporter';
import { updatefilterItems } from './filterHelpers';

/** What a filterable list has chosen, in a store or in a screen's state. */
export interface FilterChoices {
  filters: {
    filter_terms: string[];
    color_families: string[];
    temperature?: string[];
    in_stock_in_sizes?: string[];
  };
  filter_selections: string[];
  secondFilterTerms: string[];
}

/** Of a store, for `changeInside`: `toggleFilter` changes these in place. */
export const CHOICE_FIELDS = [
  'filters',
  'filter_selections',
  'secondFilterTerms',
] satisfies (keyof FilterChoices)[];

/** The `filters` that the filter panel sends when it is saved. */
export type PanelFilters = Partial<FilterChoices['filters'] & Omit<FilterChoices, 'filters'>>;

/** Every list of chosen terms, and whether it stands among the `filters`. Whoever copies or counts loops here. */
const isInFilters: Record<keyof PanelFilters, boolean> = {
  filter_terms: true,
  color_families: true,
  temperature: true,
  in_stock_in_sizes: true,
  filter_selections: false,
  secondFilterTerms: false,
};
export const CHOICE_LISTS = Object.keys(isInFilters) as (keyof PanelFilters)[];
export const LISTS_IN_FILTERS = CHOICE_LISTS.filter(
  (list) => isInFilters[list],
) as (keyof FilterChoices['filters'])[];

/** The kinds of terms, each with its list and the heading under which it is offered. */
const KINDS = {
  FILTER_TERMS: ['filter_terms', '品类'],
  COLOR_FAMILIES: ['color_families', '颜色'],
  TEMPERATURE: ['temperature', '天气'],
  IN_STOCK_IN_SIZES: ['in_stock_in_sizes', '尺码'],
  OCCASION: ['filter_selections', '场合'],
} as const satisfies Record<string, readonly [keyof PanelFilters, string]>;

/** A second-level term comes with its section's title, or with no kind at all. Any other text is a typo. */
export type FilterKind = keyof typeof KINDS | `section ${string}` | undefined;

const isKind = (kind: string | undefined): kind is keyof typeof KINDS => !!kind && kind in KINDS;

export const listOfKind = (kind: string | undefined): keyof PanelFilters =>
  isKind(kind) ? KINDS[kind][0] : 'secondFilterTerms';

/** Of the first list that holds the term; a second-level term has none. */
export const kindOf = (filters: PanelFilters, key: string): FilterKind =>
  Object.keys(KINDS)
    .filter(isKind)
    .find((kind) => filters[KINDS[kind][0]]?.includes(key));

interface ToggleOptions {
  /** Stands in `filter_terms` while no category is chosen. */
  defaultTerm?: string;
  /** Leaves a value that is chosen already in place. */
  keep?: boolean;
  /** False for a list that has no weather filter, though the panel leaves a `temperature`. */
  hasWeather?: boolean;
  /** False for a list whose chips send no analytics event. */
  track?: boolean;
}

/** Chooses or drops one filter value, in place. */
export function toggleFilter(
  choices: FilterChoices,
  kind: FilterKind,
  value: string,
  { defaultTerm, keep = false, hasWeather = true, track = true }: ToggleOptions = {},
): void {
  const [list, type] = findList(choices, kind, hasWeather);
  const isCategory = kind === 'FILTER_TERMS';
  const isAdded = !list.includes(value);

  if (isAdded && isCategory && defaultTerm && list[0] === defaultTerm) list[0] = value;
  else if (isAdded || !keep) updatefilterItems(list, value);

  if (isCategory) {
    if (defaultTerm && list.length === 0) list.push(defaultTerm);
    // They refined the category that was chosen until now.
    choices.secondFilterTerms = [];
  }
  if (track) trackFilter(value, type, isAdded);
}

/** `type` is the heading under which the value is offered. */
export function trackFilter(value: string, type: string | undefined, isAdded: boolean): void {
  reporter.onEvent({
    id: 'filter',
    label: 'filter',
    attributes: { filter: value, type, op_type: isAdded ? '筛选' : '反选' },
  });
}

function findList(
  choices: FilterChoices,
  kind: FilterKind,
  hasWeather: boolean,
): [list: string[], type: string | undefined] {
  const isOffered = kind !== 'TEMPERATURE' || hasWeather;
  const list = isOffered && { ...choices.filters, ...choices }[listOfKind(kind)];
  if (list && isKind(kind)) return [list, KINDS[kind][1]];
  return [choices.secondFilterTerms, kind?.replace('section ', '')];
}
