import { action, makeObservable, observable, toJS } from 'mobx';
import { applyPanelFilters } from '@/stores/catalogue/applyPanelFilters';
import type { PanelFilters } from '@/stores/catalogue/toggleFilter';
import { type FilterChoices, type FilterKind, toggleFilter } from '@/stores/catalogue/toggleFilter';
import { toQueryVariables } from './toQueryVariables';

export interface FilterDefaults {
  /** Stands among the categories while none is chosen: "clothing" or "accessory". */
  defaultTerm?: string;
  /** The occasion that the list is about. It stands while no other is chosen. */
  occasionId?: string;
  /** Stands while she has chosen no other, until she chooses or drops it herself. */
  firstOccasionId?: string;
}

/** What she has chosen in a list that keeps its filters itself, not in a store. */
export class ListFilters implements FilterChoices {
  filters = {
    filter_terms: [] as string[],
    color_families: [] as string[],
    temperature: [] as string[],
  };
  filter_selections: string[] = [];
  secondFilterTerms: string[] = [];

  constructor(private readonly defaults: FilterDefaults = {}) {
    if (defaults.defaultTerm) this.filters.filter_terms = [defaults.defaultTerm];
    if (defaults.firstOccasionId) this.filter_selections = [defaults.firstOccasionId];
    this.keepOccasion();
    makeObservable(this, {
      filters: observable,
      filter_selections: observable,
      secondFilterTerms: observable,
      toggle: action,
      apply: action,
    });
  }

  toggle = (kind: FilterKind, key: string) => {
    toggleFilter(this, kind, key, { defaultTerm: this.defaults.defaultTerm, track: false });
    if (key === this.defaults.firstOccasionId) this.defaults.firstOccasionId = undefined;
    this.placeFirstOccasion();
  };

  /** Takes over what the filter panel has saved. */
  apply(chosen: PanelFilters) {
    applyPanelFilters(this, chosen);
    if (this.filter_selections.length === 0) this.defaults.firstOccasionId = undefined;
    this.placeFirstOccasion();
    this.keepOccasion();
  }

  toVariables<Others extends object>(others: Others) {
    return toQueryVariables<ListFilters, Others>(this, others, this.defaults.defaultTerm);
  }

  /** As a list's report data has them: the categories are not split off into a search context. */
  toReport<Others extends object>(others: Others) {
    return { ...toJS(this.filters), ...others };
  }

  private placeFirstOccasion() {
    const { firstOccasionId } = this.defaults;
    if (!firstOccasionId) return;
    const [first, ...others] = this.filter_selections;
    if (!first) this.filter_selections = [firstOccasionId];
    else if (first === firstOccasionId && others.length > 0) this.filter_selections = others;
  }

  private keepOccasion() {
    const { occasionId } = this.defaults;
    if (occasionId && this.filter_selections.length === 0) this.filter_selections = [occasionId];
  }
}
