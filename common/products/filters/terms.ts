import type { Term } from '@/stores/catalogue/builtInFilterTerms';

export const keyOf = (term: Term) => Object.keys(term)[0] ?? '';

export const labelOf = (term: Term) => Object.values(term)[0] ?? '';

export function findLabel(terms: readonly Term[], key: string): string | undefined {
  return terms.find((term) => keyOf(term) === key)?.[key];
}

/** These two stand among the categories while none is chosen. */
export const isWholeKind = (key: string) => key === 'clothing' || key === 'accessory';
