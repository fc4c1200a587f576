import pull from 'lodash/pull';
import { useEffect } from 'react';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { Sender } from '@/common/requests/Sender';
import type { Maybe } from '@/stores/records';

type FormNavigation = AppNavigation & { popToTop(): void };

export interface ReturnForm {
  sender: Sender;
  /** Of the form that stands now, if any. */
  navigation?: FormNavigation;
}

/** With the views of it that stand, the latest last. */
const forms = new Map<Maybe<number>, { form: ReturnForm; standing: FormNavigation[] }>();

/**
 * All forms on a tote's return are one: where she leaves during a slow booking, the next form waits
 * for it too, and closes with it. For an `observer`.
 */
export function useReturnForm(toteId: Maybe<number>, navigation: FormNavigation): ReturnForm {
  const held = forms.get(toteId) ?? { form: { sender: new Sender() }, standing: [] };
  forms.set(toteId, held);
  useEffect(() => {
    const { form, standing } = held;
    const follow = () => {
      form.navigation = standing.at(-1);
      form.sender.isOpen = !!form.navigation;
    };
    standing.push(navigation);
    follow();
    return () => {
      pull(standing, navigation);
      follow();
    };
  }, [held, navigation]);
  return held.form;
}
