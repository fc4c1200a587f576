/** Sends what she changed in her profile and stores the answer. No failure is shown from here. */
import type { VariablesOf } from 'gql.tada';
import { SERVICE_TYPES } from '@/api';
import { Mutate, type OnFailure } from '@/api/gateway';
import type { MUTAITON_UPDATE_STYLE } from '@/api/groups/me';
import { rootStores } from '@/stores';

export type StyleInput = NonNullable<VariablesOf<typeof MUTAITON_UPDATE_STYLE>['input']>;

type Done = () => void;

/** The address of the page about a reward that a save has earned her. */
export type Incentive = string | undefined;

export function saveStyle(
  input: StyleInput,
  done?: (incentive: Incentive) => void,
  onFailure?: OnFailure,
) {
  Mutate(
    SERVICE_TYPES.me.MUTAITON_UPDATE_STYLE,
    { input },
    ({ data: { UpdateStyle: answer } }) => {
      rootStores.currentCustomerStore.updateStyle(answer?.style);
      done?.((answer?.incentive_granted && answer.incentive_url) || undefined);
    },
    onFailure,
  );
}

/** For measures and sizes: the service reckons her recommended sizes again. */
export const updateCustomerStyle: typeof saveStyle = (fields, ...handlers) =>
  saveStyle({ ...fields, rescheduled_product_sizer: true }, ...handlers);

/** Has the service reckon her recommended sizes again. A new member's first tote follows from it. */
export function queueSizer(done: Done, onFailure: OnFailure) {
  Mutate(
    SERVICE_TYPES.totes.MUTATION_TOTE_QUEUE_PRODUCT_SIZER,
    { input: {} },
    () => done(),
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
