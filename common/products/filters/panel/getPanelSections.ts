/*
 * Works out which sections the filter panel shows and in what order, from the product type, the
 * categories chosen so far and the terms in the stores. The candidates are built first, and the
 * switch then picks among them. Each section names the list that its chips edit, so several
 * headings can feed one list. The result depends on the chosen categories, so it has to be worked
 * out again when they change.
 */
import { rootStores } from '@/stores';
import type { Term } from '@/stores/catalogue/builtInFilterTerms';
import { getFilterSecondFilterTermsWithId } from '@/stores/catalogue/filterHelpers';
import type { AllPanelFilters } from '../copyPanelFilters';
import { isWholeKind } from '../terms';
import type { FilterPanelProps } from './FilterPanelProps';

export interface PanelSection {
  heading: string;
  /** The list that its chips edit. */
  list: keyof AllPanelFilters;
  terms: readonly Term[];
}

function section(
  heading: string,
  list: keyof AllPanelFilters,
  terms: readonly Term[],
): PanelSection {
  return { heading, list, terms };
}

/** What the panel offers to a list, given the categories that are chosen so far. */
export function getPanelSections(
  { data, hiddenColors, collectionProductType }: FilterPanelProps,
  categories: readonly string[],
): PanelSection[] {
  const { filtersTermsStore: terms, currentCustomerStore } = rootStores;
  // Of all the product types, only "clothing" shows the sizes.
  const sizeTerms = currentCustomerStore.isSubscriber
    ? terms.memberInStockInSizes
    : terms.inStockInSizes;

  const clothing = section('衣服', 'filter_terms', terms.filterTermsClothing);
  const accessories = section('配饰', 'filter_terms', terms.filterTermsAccessory);
  const bothKinds = section('全部品类', 'filter_terms', terms.filterTerms);
  const secondLevel = getSecondLevelSections(categories);
  const sizes = section('尺码', 'in_stock_in_sizes', sizeTerms);
  const weather = section('天气', 'temperature', terms.temperature);
  // Colours and occasions are arrays of one section or none, so spreading them below adds nothing
  // when colours are hidden or no occasions are there.
  const colours = hiddenColors ? [] : [section('颜色', 'color_families', terms.colorFamilies)];
  const occasions =
    terms.occasions.length > 0 ? [section('场合', 'filter_selections', terms.occasions)] : [];

  switch (data.productType) {
    case 'clothing':
      return [clothing, ...secondLevel, sizes, ...colours, weather, ...occasions];
    case 'closet-clothing':
    case 'satisfied-clothing':
      return [clothing, ...secondLevel, ...colours, weather, ...occasions];
    case 'occasion':
      // Keeps the heading for all categories but offers only the clothing terms under it.
      return [{ ...bothKinds, terms: clothing.terms }, ...secondLevel, ...colours, weather];
    case 'brand':
    case 'collection':
    case 'swap_occasion':
    case 'satisfied':
    case 'closet':
      return [bothKinds, ...secondLevel, ...colours, weather, ...occasions];
    case 'accessory':
    case 'closet-accessory':
    case 'satisfied-accessory':
      return [accessories, ...colours, ...occasions];
    case 'mall':
      if (collectionProductType === 'accessory') return [accessories];
      // Without a collection type the mall offers both kinds, and both sections edit the same
      // filter_terms.
      return collectionProductType ? [clothing, weather] : [clothing, accessories, weather];
    // The cases above cover every ProductType, so only a value from outside the type gets here.
    default:
      return [];
  }
}

function getSecondLevelSections(categories: readonly string[]): PanelSection[] {
  // A key for a whole kind isn't a category to refine, so such a key beside one category still
  // leaves one.
  const chosen = categories.filter((key) => !isWholeKind(key));
  if (chosen.length !== 1) return [];
  // Each section keeps its own title, but they all edit the one secondFilterTerms list.
  return getFilterSecondFilterTermsWithId(chosen[0]).map(({ title, data }) =>
    section(title, 'secondFilterTerms', data),
  );
}
