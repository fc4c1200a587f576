/*
 * Turns the sub-themes of a theme into list sections, deciding for each how many looks are drawn
 * and which footer it gets.
 */
import type { QUERY_LOOKTHEME } from '@/api/groups/lookbook';
import type { Look } from '@/common/products/looks/Look';
import type { Answer, Maybe, Member } from '@/stores/records';

type SubTheme = Member<Answer<typeof QUERY_LOOKTHEME, 'look_theme'>, 'look_sub_themes'>;

export const LOOKS_WHILE_CLOSED = 3;

export interface LookSection extends SubTheme {
  sectionIndex: number;
  footerStatus: 'OPENED' | 'CLOSED' | 'NO_FOOTER';
  /** The looks that are drawn. */
  data: readonly Look[];
}

/** `opened` holds the places of the sub-themes that she has unfolded. */
export function getLookSections(subThemes: Maybe<readonly SubTheme[]>, opened: readonly number[]) {
  // Without sub-themes the answer is an empty list, and a sub-theme without looks becomes a
  // section without items.
  return (subThemes ?? []).map((subTheme, sectionIndex): LookSection => {
    const data = subTheme.looks ?? [];
    const section = { ...subTheme, sectionIndex, data };
    // Comes before the look into `opened`, so three looks or fewer get no button in any case.
    if (data.length <= LOOKS_WHILE_CLOSED) return { ...section, footerStatus: 'NO_FOOTER' };
    if (opened.includes(sectionIndex)) return { ...section, footerStatus: 'OPENED' };
    // Of five looks the first three are drawn.
    return { ...section, footerStatus: 'CLOSED', data: data.slice(0, LOOKS_WHILE_CLOSED) };
  });
}
