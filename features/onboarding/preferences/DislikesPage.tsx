import type { ResultOf } from 'gql.tada';
import xor from 'lodash/xor';
import { observer } from 'mobx-react';
import { useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_ME_CUSTOMER_PRODUCT_FILTERS } from '@/api/groups/me';
import { ActionBar, ActionButton } from '@/common/ui/buttons/ActionBar';
import { Awaited } from '@/common/ui/layers/Awaited';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import { rootStores } from '@/stores';
import { ProfileScroll } from '../kit/ProfileScroll';
import { CappedMultiSelect } from './CappedMultiSelect';
import {
  type Dislikes,
  FILTER_SECTIONS,
  type Group,
  type GroupLabels,
  savedLabels,
  toCategories,
  toSection,
} from './dislikes';
import { usePreferenceSaver } from './usePreferenceSaver';
import { useQuestionPage } from './useQuestionPage';

/** A visitor has none. */
function readLists({ me }: ResultOf<typeof QUERY_ME_CUSTOMER_PRODUCT_FILTERS>): Dislikes | null {
  if (!me && rootStores.currentCustomerStore.id) return null;
  const { accessory_categories, clothing_colors, prints } = me?.customer_product_filters ?? {};
  return {
    accessory_categories: accessory_categories ?? [],
    clothing_colors: clothing_colors ?? [],
    prints: prints ?? [],
  };
}

/** The clothes, accessories, colours and prints that she doesn't want. */
export const DislikesPage = observer(() => {
  const { answer, question } = useQuestionPage<(string | number)[]>({
    forSubscribers: 8,
    forOthers: 7,
  });
  const lists = useNeededAnswer(SERVICE_TYPES.me.QUERY_ME_CUSTOMER_PRODUCT_FILTERS, readLists);
  // A save replaces all that the service holds, so she begins with all of it.
  if (!question || !lists.found) return <Awaited answer={question ? lists : answer} />;
  const groups = question.page?.sub_questions ?? [];
  return (
    <DislikesForm
      groups={groups}
      savedLabels={savedLabels(groups, question.savedCategories)}
      savedLists={lists.found}
    />
  );
});

interface FormProps {
  groups: Group[];
  savedLabels: GroupLabels;
  savedLists: Dislikes;
}

const DislikesForm = observer(({ groups, ...saved }: FormProps) => {
  const [labels, setLabels] = useState(saved.savedLabels);
  const [lists, setLists] = useState(saved.savedLists);
  const { save, hasSaved, sender } = usePreferenceSaver();

  const hasChanged =
    FILTER_SECTIONS.some(({ key }) => xor(lists[key], saved.savedLists[key]).length > 0) ||
    xor(Object.values(labels).flat(), Object.values(saved.savedLabels).flat()).length > 0;

  const saveDislikes = () => {
    const filters = { ...lists, onboarding_clothing_categories: toCategories(groups, labels) };
    save(SERVICE_TYPES.me.MUTAITON_UPDATE_PRODUCT_FILTER, { input: { filters } });
  };

  return (
    <>
      <ProfileScroll>
        {groups.map(toSection).map((section) => (
          <CappedMultiSelect
            key={section.title}
            {...section}
            chosen={labels[section.title] ?? []}
            disabled={sender.isBusy}
            onChange={(chosen) => setLabels({ ...labels, [section.title]: chosen })}
          />
        ))}
        {FILTER_SECTIONS.map(({ key, ...section }) => (
          <CappedMultiSelect
            key={key}
            {...section}
            chosen={lists[key]}
            disabled={sender.isBusy}
            onChange={(chosen) => setLists({ ...lists, [key]: chosen })}
          />
        ))}
      </ProfileScroll>
      <ActionBar>
        <ActionButton
          title="保存"
          disabled={!hasChanged && !hasSaved}
          sender={sender}
          onPress={saveDislikes}
        />
      </ActionBar>
    </>
  );
});
