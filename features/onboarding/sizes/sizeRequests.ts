/** What the size screens send. None of them shows a failure: she may tap again. */
import { DeviceEventEmitter } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { Mutate, type OnFailure } from '@/api/gateway';
import { APP_EVENTS } from '@/common/APP_EVENTS';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { rootStores } from '@/stores';
import type { StyleInput } from '../kit/profileService';

/** The address of the page about a reward that this save has earned her. */
export type Incentive = string | undefined;

export function saveForIncentive(
  fields: StyleInput,
  done: (incentive: Incentive) => void,
  onFailure: OnFailure,
) {
  Mutate(
    SERVICE_TYPES.me.MUTAITON_UPDATE_STYLE,
    { input: { ...fields, rescheduled_product_sizer: true, require_incentive: true } },
    ({ data: { UpdateStyle: answer } }) => {
      rootStores.currentCustomerStore.updateStyle(answer?.style);
      done((answer?.incentive_granted && answer.incentive_url) || undefined);
    },
    onFailure,
  );
}

/** Has the service reckon her recommended sizes again. */
export function queueSizer(done: () => void, onFailure: OnFailure) {
  Mutate(
    SERVICE_TYPES.totes.MUTATION_TOTE_QUEUE_PRODUCT_SIZER,
    { input: {} },
    () => done(),
    onFailure,
  );
}

export function showIncentive(navigation: AppNavigation, uri: string) {
  navigation.replace('WebPage', { uri, hideShareButton: true });
  DeviceEventEmitter.emit(APP_EVENTS.onRefreshTotes);
}
