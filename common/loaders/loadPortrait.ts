/*
 * Loads the persona and its styles into the persona store, then calls `onChange` if the persona is
 * another one.
 */
import { SERVICE_TYPES } from '@/api';
import { rootStores } from '@/stores';
import { ask } from '../requests/ask';
import { loadHers } from './loadHers';

/** Her persona, as the service reads it from her age and sizes. */
export const loadPortrait = (onChange: () => void) =>
  loadHers(
    'portrait',
    async () => (await ask(SERVICE_TYPES.me.QUERY_ME_PORTRAIT, {})).me,
    (me) => {
      const { userPersonaStore } = rootStores;
      // Read before `updatePortrait` replaces it, or there would be nothing to compare with.
      const known = userPersonaStore.portrait;
      userPersonaStore.updatePortrait(me.portrait);
      userPersonaStore.updateCustomerPortraitStyles(me.customer_portrait_styles);
      // With no persona known before, this runs even if the answer brings none.
      if (!known || known.id !== me.portrait?.id) onChange();
    },
  );
