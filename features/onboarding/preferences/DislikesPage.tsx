import xor from 'lodash/xor';
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import { Mutate, QNetwork } from '@/api/gateway';
import { ActionBar, ActionButton } from '@/common/ui/buttons/ActionBar';
import { PageSpinner } from '@/common/ui/motion/PageSpinner';
import { rootStores } from '@/stores';
import { ProfileScroll } from '../kit/ProfileScroll';
import { CappedMultiSelect } from './CappedMultiSelect';
import {
  FILTER_SECTIONS,
  type FilterLists,
  type GroupLabels,
  savedLabels,
  toCategories,
  toSection,
} from './dislikes';
import { usePreferenceSaver } from './usePreferenceSaver';
import { useQuestionPage } from './useQuestionPage';

function storedLists(): FilterLists {
  const { accessory_categories, clothing_colors, prints } = rootStores.currentCustomerStore;
  return {
    accessory_categories: [...accessory_categories],
    clothing_colors: [...clothing_colors],
    prints: [...prints],
  };
}

/** The clothes, accessories, colours and prints that she doesn't want. */
export const DislikesPage = observer(function DislikesPage() {
  const question = useQuestionPage<(string | number)[]>({ forSubscribers: 8, forOthers: 7 });
  const groups = question?.page?.sub_questions ?? [];
  const preselected = savedLabels(groups, question?.savedCategories ?? []);
  const [labels = preselected, setLabels] = useState<GroupLabels>();
  const [lists, setLists] = useState(storedLists);
  const { save, hasSaved, isBusy } = usePreferenceSaver();

  useEffect(() => {
    // After a failure the stored lists serve.
    QNetwork(SERVICE_TYPES.me.QUERY_ME_CUSTOMER_PRODUCT_FILTERS, {}, ({ data: { me } }) => {
      if (!me) return;
      rootStores.currentCustomerStore.setCustomerProductFilters(me.customer_product_filters);
      setLists(storedLists());
    });
  }, []);
  if (!question) return <PageSpinner />;

  const stored = storedLists();
  const hasChanged =
    FILTER_SECTIONS.some(({ key }) => xor(lists[key], stored[key]).length > 0) ||
    xor(Object.values(labels).flat(), Object.values(preselected).flat()).length > 0;

  const saveDislikes = () =>
    save((answer, fail) =>
      Mutate(
        SERVICE_TYPES.me.MUTAITON_UPDATE_PRODUCT_FILTER,
        {
          input: {
            filters: { ...lists, onboarding_clothing_categories: toCategories(groups, labels) },
          },
        },
        ({ data }) => answer(data.UpdateCustomerProductFilters),
        fail,
      ),
    );

  return (
    <>
      <ProfileScroll>
        {groups.map(toSection).map((section) => (
          <CappedMultiSelect
            key={section.title}
            {...section}
            chosen={labels[section.title] ?? []}
            disabled={isBusy}
            onChange={(chosen) => setLabels({ ...labels, [section.title]: chosen })}
          />
        ))}
        {FILTER_SECTIONS.map(({ key, ...section }) => (
          <CappedMultiSelect
            key={key}
            {...section}
            chosen={lists[key]}
            disabled={isBusy}
            onChange={(chosen) => setLists({ ...lists, [key]: chosen })}
          />
        ))}
      </ProfileScroll>
      <ActionBar>
        <ActionButton title="保存" disabled={!hasChanged && !hasSaved} onPress={saveDislikes} />
      </ActionBar>
    </>
  );
});
