/*
 * Works out the selection after a tap: a chosen option is taken out, and another is added at the
 * end, within `maxCount`.
 */
import type { PORTRAIT_PAGE } from '@/api/groups/userPersona';
import type { Answer, Member } from '@/stores/records';

export type PortraitQuestion = Member<
  Answer<typeof PORTRAIT_PAGE, 'portrait_pages_v2'>,
  'portrait_questions'
>;
export type PortraitOption = Member<PortraitQuestion, 'portrait_options'>;

const UNSURE = '我不确定';

/** A selection lists its oldest option first, and that one gives way to a new choice. */
export function toggleOption<Option extends Pick<PortraitOption, 'id' | 'content'>>(
  selection: readonly Option[],
  option: Option,
  maxCount: number,
): Option[] {
  const others = selection.filter(({ id }) => id !== option.id);
  if (others.length < selection.length) return others;

  const chosen = [...others.slice(others.length >= maxCount ? 1 : 0), option];
  // At most 2, '12' plus unsure first becomes '2?', then '?'. At most 3, '12?' becomes '2?', as
  // just one is dropped.
  const isContradictory = chosen.length > 1 && chosen.some(({ content }) => content === UNSURE);
  return isContradictory ? chosen.slice(1) : chosen;
}
