import { toJS } from 'mobx';
import type { FilterChoices } from '@/stores/catalogue/toggleFilter';

/** A query's `filters` as the report data has them: her choices aren't split off into a search context. */
export function getReportVariables(filters: object, choices: FilterChoices) {
  return {
    filters: { ...filters, filter_terms: toJS(choices.filters.filter_terms) },
    filter_selections: [
      { slug: 'occasion', selected: choices.filter_selections.map((slug) => ({ slug })) },
    ],
  };
}
