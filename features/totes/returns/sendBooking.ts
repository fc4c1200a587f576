import type { VariablesOf } from 'gql.tada';
import { SERVICE_TYPES } from '@/api';
import type {
  MUTATION_SCHEDULE_AUTO_PICKUP,
  MUTATION_SCHEDULE_SELF_DELIVERY,
} from '@/api/groups/totes';
import { totesChanged } from '@/common/events/facts';
import type { Sender } from '@/common/requests/Sender';
import { rootStores } from '@/stores';
import type { Answer, Maybe, Member } from '@/stores/records';

type PickupInput = VariablesOf<typeof MUTATION_SCHEDULE_AUTO_PICKUP>['input'];
type ParcelInput = VariablesOf<typeof MUTATION_SCHEDULE_SELF_DELIVERY>['input'];
type BookingAnswer = Answer<typeof MUTATION_SCHEDULE_AUTO_PICKUP, 'ScheduleAutoPickup'>;

interface Outcomes {
  /** Also runs after the screen has closed. The totes are being refreshed. */
  onBooked(warning: Maybe<string>): void;
  /** Only while the screen stands. */
  onRefused(error: Member<BookingAnswer, 'errors'>): void;
  failureText?: string;
}

export const toastSubmitted = () => rootStores.appStore.showToast('提交成功', 'success');

/** Books a return, or books it anew: a courier when the input names a time, else her own parcel. */
export function sendBooking(sender: Sender, input: PickupInput & ParcelInput, outcomes: Outcomes) {
  const { onBooked, onRefused, failureText = '提交失败' } = outcomes;
  const { appStore } = rootStores;
  const { totes } = SERVICE_TYPES;
  const onFailure = () => appStore.showToast(failureText, 'error');

  function judge(answer: BookingAnswer | null) {
    if (!answer) return onFailure();
    const [error] = answer.errors ?? [];
    if (!error) {
      totesChanged();
      onBooked(answer.return_warn);
    } else if (sender.isOpen) onRefused(error);
    else appStore.showToast(error.message || failureText, 'error');
  }

  if (input.requested_pickup_at) {
    sender.mutate(
      totes.MUTATION_SCHEDULE_AUTO_PICKUP,
      { input },
      { onAnswer: (data) => judge(data.ScheduleAutoPickup), failureText },
    );
  } else {
    sender.mutate(
      totes.MUTATION_SCHEDULE_SELF_DELIVERY,
      { input },
      { onAnswer: (data) => judge(data.ScheduleSelfDelivery), failureText },
    );
  }
}
