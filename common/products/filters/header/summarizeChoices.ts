import type { Term } from '@/stores/catalogue/builtInFilterTerms';
import { findLabel } from '../terms';

const SHOWN = 2;

/** The first two labels, with dots when more are chosen. */
export function summarizeChoices(keys: readonly string[], terms: readonly Term[]): string {
  const labels = keys.flatMap((key) => findLabel(terms, key) ?? []);
  return labels.slice(0, SHOWN).join(',') + (keys.length > SHOWN ? '...' : '');
}
