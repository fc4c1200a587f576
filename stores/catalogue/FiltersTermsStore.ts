import type { QUERY_PRODUCT_SEARCH_SECTIONS } from '@/api/groups/products';
import { defineStore } from '../defineStore';
import type { Answer, Maybe, Member } from '../records';
import {
  ACCESSORY_CATEGORIES,
  CLOTHING_CATEGORIES,
  COLOR_FAMILIES,
  MEMBER_SIZES,
  NON_MEMBER_SIZES,
  STYLE_TERMS,
  TEMPERATURES,
  type Term,
  toTerm,
} from './builtInFilterTerms';

/** A section with a `parent_slot_id` holds the second-level terms of that slot. */
type SearchSection = Member<
  Answer<typeof QUERY_PRODUCT_SEARCH_SECTIONS, 'product_search_context'>,
  'product_search_sections'
>;
type SearchSlot = Member<SearchSection, 'product_search_slots'>;

/** The vocabulary of the product filters: built in until the server's sections arrive. */
export class FiltersTermsStore {
  filterTermsClothing = CLOTHING_CATEGORIES;
  filterTermsAccessory = ACCESSORY_CATEGORIES;
  /** The categories of both kinds. */
  filterTerms: readonly Term[] = [...CLOTHING_CATEGORIES, ...ACCESSORY_CATEGORIES];
  product_search_sections: readonly SearchSection[] = [];
  /** Every slot of every section, for looking up a key. */
  allFilterTerms: readonly Term[] = [...this.filterTerms, ...STYLE_TERMS];
  readonly colorFamilies = COLOR_FAMILIES;
  readonly temperature = TEMPERATURES;
  /** The sizes offered to those who aren't subscribers. */
  readonly inStockInSizes = NON_MEMBER_SIZES;
  readonly memberInStockInSizes = MEMBER_SIZES;
  occasions: readonly Term[] = [];

  constructor() {
    defineStore<FiltersTermsStore>(this, {
      keeps: 'all',
      unobserved: ['colorFamilies', 'temperature', 'inStockInSizes', 'memberInStockInSizes'],
    });
  }

  /** Terms for which the server sends no section stay as they are. */
  updateFilterTerms(sections?: Maybe<readonly SearchSection[]>): void {
    this.product_search_sections = sections ?? [];
    if (!sections?.length) return;
    this.updateTerms(sections);
    this.updateOccasions(sections);
  }

  private updateTerms(sections: readonly SearchSection[]): void {
    this.allFilterTerms = sections.flatMap(slotsOf).map(toTerm);

    const categories = topLevelSlots(sections, '品类');
    if (!categories) return;
    this.filterTerms = categories.map(toTerm);
    this.filterTermsClothing = categories.filter((slot) => slot.clothing).map(toTerm);
    this.filterTermsAccessory = categories.filter((slot) => !slot.clothing).map(toTerm);
  }

  private updateOccasions(sections: readonly SearchSection[]): void {
    const occasions = topLevelSlots(sections, '场合');
    if (occasions) this.occasions = occasions.map(toTerm);
  }
}

function topLevelSlots(sections: readonly SearchSection[], name: string): SearchSlot[] | undefined {
  const section = sections.find((each) => each.name === name && each.parent_slot_id === null);
  return section && slotsOf(section);
}

function slotsOf(section: SearchSection): SearchSlot[] {
  return section.product_search_slots ?? [];
}
