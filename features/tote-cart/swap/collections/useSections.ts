import type { ResultOf } from 'gql.tada';
import compact from 'lodash/compact';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_SWAP_PRODUCT_SEARCH_CONTEXT } from '@/api/groups/swap';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import { rootStores } from '@/stores';
import type { Answer, Member } from '@/stores/records';

type Document = typeof QUERY_SWAP_PRODUCT_SEARCH_CONTEXT;
type Answered = Member<Answer<Document, 'product_search_context'>, 'product_search_sections'>;
export type Section = Pick<Answered, 'name' | 'product_search_slots'>;
export type Slot = Member<Answered, 'product_search_slots'>;

/** The service's names for the sections, which are also their headings. */
export const SECTIONS = {
  peopleWearing: '她们都在穿',
  nextWeek: '下周穿什么',
  stylist: '搭配师推荐',
  personal: '我的专属衣橱',
} as const;

/** With a portrait, her personal closet takes the place of the general suggestions. */
function chooseSections(answered: readonly Section[]): readonly Section[] {
  if (!rootStores.userPersonaStore.portrait) return answered;
  return compact([
    answered.find(({ name }) => name === SECTIONS.peopleWearing),
    { name: SECTIONS.personal, product_search_slots: null },
  ]);
}

/** Without a section there is nothing to suggest. */
function readSections({ product_search_context }: ResultOf<Document>) {
  const answered = product_search_context?.product_search_sections;
  return answered && chooseSections(answered).length > 0 ? answered : null;
}

export function useSections() {
  const answer = useNeededAnswer(
    SERVICE_TYPES.swap.QUERY_SWAP_PRODUCT_SEARCH_CONTEXT,
    readSections,
    { context: 'tote_swap_20210715' },
  );
  return { answer, sections: chooseSections(answer.found ?? []) };
}
