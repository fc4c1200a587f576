import type { VariablesOf } from 'gql.tada';
import isEqual from 'lodash/isEqual';
import pick from 'lodash/pick';
import { SERVICE_TYPES } from '@/api';
import type {
  MUTATION_SCHEDULE_AUTO_PICKUP,
  MUTATION_SCHEDULE_SELF_DELIVERY,
} from '@/api/groups/totes';
import { totesChanged } from '@/common/events/facts';
import { askCurrentTote } from '@/common/loaders/askCurrentTote';
import type { Sending } from '@/common/requests/Sender';
import { rootStores } from '@/stores';
import type { Answer, Maybe, Member } from '@/stores/records';
import type { ReturnedTote } from './ReturnedTote';
import type { ReturnForm } from './useReturnForm';

type PickupInput = VariablesOf<typeof MUTATION_SCHEDULE_AUTO_PICKUP>['input'];
type ParcelInput = VariablesOf<typeof MUTATION_SCHEDULE_SELF_DELIVERY>['input'];
type BookingAnswer = Answer<typeof MUTATION_SCHEDULE_AUTO_PICKUP, 'ScheduleAutoPickup'>;

interface Outcomes {
  /** Also runs after the form has closed. The totes are being refreshed. */
  onBooked(warning: Maybe<string>): void;
  /** Only while the form stands. */
  onRefused(error: Member<BookingAnswer, 'errors'>): void;
}

export const toastSubmitted = () => rootStores.appStore.showToast('提交成功', 'success');

/** What she books shows in the tote's record: how each return travels, and whether she keeps a part. */
function readBookings({ scheduled_return, tote_free_service, tote_free_purchase }: ReturnedTote) {
  const returns = [
    scheduled_return,
    tote_free_service?.scheduled_return,
    tote_free_purchase?.scheduled_return,
  ];
  const ways = returns.map((record) => [
    pick(record?.scheduled_auto_pickup, ['requested_pickup_at', 'telephone', 'city', 'address_1']),
    pick(record?.scheduled_self_delivery, ['id', 'shipping_code']),
  ]);
  return [ways, tote_free_service?.return_slot_count];
}

const hasNewBooking = async (before: ReturnedTote) =>
  !isEqual(readBookings(await askCurrentTote(before.id)), readBookings(before));

/** Books a return, or books it anew: a courier when the input names a time, else her own parcel. */
export function sendBooking(
  form: Pick<ReturnForm, 'sender' | 'navigation'>,
  tote: ReturnedTote,
  input: PickupInput & ParcelInput,
  { onBooked, onRefused }: Outcomes,
) {
  const { appStore } = rootStores;
  const { totes } = SERVICE_TYPES;

  function follow<Data>(read: (data: Data) => BookingAnswer | null): Sending<Data> {
    let answer: BookingAnswer | null = null;
    return {
      failureText: '提交失败',
      isDone: () => hasNewBooking(tote),
      onAnswer(data) {
        answer = read(data);
      },
      onDone() {
        totesChanged();
        onBooked(answer?.return_warn);
      },
      onRefusal(words, data) {
        const error = read(data)?.errors?.[0];
        if (error && form.navigation) onRefused(error);
        else appStore.showToast(words || '提交失败', 'error');
      },
    };
  }

  const { requested_pickup_at, pickup_address, shipping_code, ...either } = input;
  if (requested_pickup_at) {
    form.sender.mutate(
      totes.MUTATION_SCHEDULE_AUTO_PICKUP,
      { input: { ...either, requested_pickup_at, pickup_address } },
      follow((data) => data.ScheduleAutoPickup),
    );
  } else {
    form.sender.mutate(
      totes.MUTATION_SCHEDULE_SELF_DELIVERY,
      { input: { ...either, shipping_code } },
      follow((data) => data.ScheduleSelfDelivery),
    );
  }
}
