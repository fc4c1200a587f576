/*
 * Carries category terms, the chosen keys and their toggle out of useMonthlyActivity.
 */
import type { Term } from '@/stores/catalogue/builtInFilterTerms';

export interface Categories {
  terms: readonly Term[];
  chosen: readonly string[];
  toggle(key: string): void;
}
