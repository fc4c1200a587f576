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

/** A second-level term comes with its section's title, or with no kind at all. Any other text is a typo. */
export type FilterKind =
  | 'FILTER_TERMS'
  | 'TEMPERATURE'
  | 'IN_STOCK_IN_SIZES'
  | 'COLOR_FAMILIES'
  | 'OCCASION'
  | `section ${string}`
  | undefined;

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
  const [list, type] = listOfKind(choices, kind, hasWeather);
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

function listOfKind(
  { filters, filter_selections, secondFilterTerms }: FilterChoices,
  kind: FilterKind,
  hasWeather: boolean,
): [list: string[], type: string | undefined] {
  const { filter_terms, color_families, temperature, in_stock_in_sizes } = filters;
  if (kind === 'FILTER_TERMS') return [filter_terms, '品类'];
  if (kind === 'COLOR_FAMILIES') return [color_families, '颜色'];
  if (kind === 'OCCASION') return [filter_selections, '场合'];
  if (kind === 'TEMPERATURE' && temperature && hasWeather) return [temperature, '天气'];
  if (kind === 'IN_STOCK_IN_SIZES' && in_stock_in_sizes) return [in_stock_in_sizes, '尺码'];
  return [secondFilterTerms, kind?.replace('section ', '')];
}
