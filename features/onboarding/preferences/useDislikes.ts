/*
 * Brings together what she doesn't want from two queries: clothing groups with their saved
 * categories from the onboarding question, and three lists from her product filters. Both have to
 * arrive before there is anything to choose from. Her edits then stay in local state until save
 * turns the labels back into category ids and sends everything in one request.
 */
import type { ResultOf } from 'gql.tada';
import xor from 'lodash/xor';
import { useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_ME_CUSTOMER_PRODUCT_FILTERS } from '@/api/groups/me';
import { mutateOrFail } from '@/common/requests/mutate';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import { rootStores } from '@/stores';
import { type Dislikes, savedLabels, toCategories } from './dislikes';
import { useQuestionPage } from './useQuestionPage';

/** A visitor has none. */
function readLists({ me }: ResultOf<typeof QUERY_ME_CUSTOMER_PRODUCT_FILTERS>) {
  // For a signed-in customer a missing me is not an empty set of filters. Read as empty lists, it
  // could lead to a save that wipes what she has.
  if (!me && rootStores.currentCustomerStore.id) return null;
  const { accessory_categories, clothing_colors, prints } = me?.customer_product_filters ?? {};
  return {
    accessory_categories: accessory_categories ?? [],
    clothing_colors: clothing_colors ?? [],
    prints: prints ?? [],
  };
}

/** The clothes, accessories, colours and prints that she doesn't want. */
export function useDislikes() {
  const { answer, question } = useQuestionPage<(string | number)[]>({
    forSubscribers: 8,
    forOthers: 7,
  });
  const lists = useNeededAnswer(SERVICE_TYPES.me.QUERY_ME_CUSTOMER_PRODUCT_FILTERS, readLists);
  const groups = question?.page?.sub_questions ?? [];
  // A save replaces all that the service holds, so she begins with all of it.
  const held: Dislikes | undefined = question &&
    lists.found && { ...savedLabels(groups, question.savedCategories), ...lists.found };
  // The choices fall back to what was last saved here, and that to what the service held. Both
  // states are undefined until they are first set, so late answers still come through.
  const [saved = held, setSaved] = useState<Dislikes>();
  const [chosen = saved, choose] = useState<Dislikes>();

  // Shows the question's request first and the request for the lists once the question is there.
  return {
    answer: question ? lists : answer,
    groups,
    chosen,
    choose,
    hasChanged: Object.keys(chosen ?? {}).some((key) => xor(chosen?.[key], saved?.[key]).length),
    async save() {
      if (!chosen) return;
      const { accessory_categories, clothing_colors, prints } = chosen;
      // A label stands for all its categories: 毛衫 with the ids 2 and 3 is sent as both.
      const onboarding_clothing_categories = toCategories(groups, chosen);
      const filters = {
        accessory_categories,
        clothing_colors,
        prints,
        onboarding_clothing_categories,
      };
      await mutateOrFail(SERVICE_TYPES.me.MUTAITON_UPDATE_PRODUCT_FILTER, { input: { filters } });
      // Reached only if the request succeeded. After a failure the old saved state remains, so
      // hasChanged stays true and the next save tries again.
      setSaved(chosen);
    },
  };
}
