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

const forms = new Map<Maybe<number>, ReturnForm>();

/**
 * All forms on a tote's return are one: where she leaves during a slow booking, the next form waits
 * for it too, and closes with it. For an `observer`.
 */
export function useReturnForm(toteId: Maybe<number>, navigation: FormNavigation): ReturnForm {
  const form = forms.get(toteId) ?? { sender: new Sender() };
  forms.set(toteId, form);
  useEffect(() => {
    form.navigation = navigation;
    form.sender.isOpen = true;
    return () => {
      if (form.navigation !== navigation) return;
      form.navigation = undefined;
      form.sender.isOpen = false;
    };
  }, [form, navigation]);
  return form;
}
