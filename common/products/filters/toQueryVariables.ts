import { toJS } from 'mobx';
import { filterNewFilterTerms } from '@/stores/catalogue/filterHelpers';
import type { FilterChoices } from '@/stores/catalogue/toggleFilter';

/** A product query's variables for a list's choices, with `others` (page, sort) among its `filters`. */
export function toQueryVariables<Choices extends FilterChoices, Others extends object>(
  choices: Choices,
  others: Others,
  defaultTerm?: string,
) {
  const filters: Choices['filters'] = toJS(choices.filters);
  const { filter_terms, search_context } = filterNewFilterTerms(
    filters,
    choices.secondFilterTerms,
    choices.filter_selections,
    defaultTerm,
  );
  return { filters: { ...filters, filter_terms, ...others }, search_context };
}
