/*
 * Keeps her choice of garments beside the last saved one, so that the form knows whether there is
 * something to send.
 */
import xor from 'lodash/xor';
import { useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import { mutateOrFail } from '@/common/requests/mutate';
import { rootStores } from '@/stores';

/** The kinds of garment that she likes. */
export function useLikes() {
  const { currentCustomerStore: customer } = rootStores;
  // Read from the store only once, when the form mounts. Preferences without a name are dropped.
  const [saved, setSaved] = useState(() =>
    customer.attribute_preferences.flatMap(({ name }) => name ?? []),
  );
  const [chosen, choose] = useState(saved);

  return {
    chosen,
    choose,
    hasChanged: chosen.length > 0 && xor(chosen, saved).length > 0,
    /** The service takes no empty list. */
    isEmptied: chosen.length === 0 && saved.length > 0,
    async save() {
      const input = { preferences: chosen };
      await mutateOrFail(SERVICE_TYPES.me.MUTAITON_UPDATE_ATTRIBUTE_PREFERENCES, { input });
      // The store is updated as well, so that a form mounted later begins with these choices.
      customer.attribute_preferences = chosen.map((name) => ({ name }));
      setSaved(chosen);
    },
  };
}
