/** Sends what she changed in her profile and stores the answer. No failure is shown from here. */
import type { VariablesOf } from 'gql.tada';
import { DeviceEventEmitter } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { Mutate, type OnFailure } from '@/api/gateway';
import type { MUTAITON_UPDATE_STYLE } from '@/api/groups/me';
import { APP_EVENTS } from '@/common/APP_EVENTS';
import { rootStores } from '@/stores';

export type StyleInput = NonNullable<VariablesOf<typeof MUTAITON_UPDATE_STYLE>['input']>;

type Done = () => void;

export function saveStyle(input: StyleInput, done?: Done, onFailure?: OnFailure) {
  Mutate(
    SERVICE_TYPES.me.MUTAITON_UPDATE_STYLE,
    { input },
    ({ data }) => {
      rootStores.currentCustomerStore.updateStyle(data.UpdateStyle?.style);
      done?.();
    },
    onFailure,
  );
}

/** For measures and sizes: the service reckons her recommended sizes again. */
export const updateCustomerStyle = (fields: StyleInput, done?: Done, onFailure?: OnFailure) =>
  saveStyle({ ...fields, rescheduled_product_sizer: true }, done, onFailure);

export function createFirstTote(done?: Done, onFailure?: OnFailure) {
  Mutate(
    SERVICE_TYPES.totes.MUTATION_TOTE_QUEUE_PRODUCT_SIZER,
    { input: {} },
    () => {
      DeviceEventEmitter.emit(APP_EVENTS.onRefreshTotes);
      done?.();
    },
    onFailure,
  );
}

/** A name that the service refuses is done with too, but stays out of the store. */
export function saveNickname(nickname: string, done?: Done, onFailure?: OnFailure) {
  Mutate(
    SERVICE_TYPES.me.MUTATION_UPDATE_CUSTOMER,
    { customer: { nickname } },
    ({ data }) => {
      const isRefused = !!data.UpdateCustomer?.errors?.length;
      if (!isRefused) rootStores.currentCustomerStore.updateNickname(nickname);
      done?.();
    },
    onFailure,
  );
}

export function updateCustomerName(nickname: string) {
  if (nickname !== rootStores.currentCustomerStore.nickname) saveNickname(nickname);
}
