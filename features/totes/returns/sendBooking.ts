import type { VariablesOf } from 'gql.tada';
import { SERVICE_TYPES } from '@/api';
import type {
  MUTATION_SCHEDULE_AUTO_PICKUP,
  MUTATION_SCHEDULE_SELF_DELIVERY,
} from '@/api/groups/totes';
import { totesChanged } from '@/common/events/facts';
import { isDoneInTote } from '@/common/loaders/isDoneInTote';
import { loadCurrentTotes } from '@/common/loaders/loadCurrentTotes';
import type { Sending } from '@/common/requests/Sender';
import { toMoment } from '@/platform/clocks';
import { rootStores } from '@/stores';
import type { CurrentTote } from '@/stores/orders/TotesStore';
import type { Answer, Maybe, Member } from '@/stores/records';
import type { ReturnForm } from './useReturnForm';

type PickupInput = VariablesOf<typeof MUTATION_SCHEDULE_AUTO_PICKUP>['input'];
type ParcelInput = VariablesOf<typeof MUTATION_SCHEDULE_SELF_DELIVERY>['input'];
type BookingInput = PickupInput & ParcelInput;
type BookingAnswer = Answer<typeof MUTATION_SCHEDULE_AUTO_PICKUP, 'ScheduleAutoPickup'>;

interface Outcomes {
  /** Also runs after the form has closed. Her totes tell of it, unless their answer is late. */
  onBooked(warning: Maybe<string>): void;
  /** Only while the form stands. */
  onRefused(error: Member<BookingAnswer, 'errors'>): void;
}

export const toastSubmitted = () => rootStores.appStore.showToast('提交成功', 'success');

const ADDRESS = ['full_name', 'telephone', 'city', 'district', 'address_1'] as const;

/** Whether the tote's record shows what she asks for: when and where the courier comes, or her parcel. */
function isBooked(tote: CurrentTote, input: BookingInput) {
  const { requested_pickup_at: time, pickup_address: address, shipping_code } = input;
  const { scheduled_return, tote_free_service: selection, tote_free_purchase: purchase } = tote;
  const keepsAll = input.tote_free_service?.return_slot_count === 0;
  if (keepsAll && !input.tote_id && !input.tote_free_purchase)
    return selection?.return_slot_count === 0;

  const returns = input.tote_id
    ? [scheduled_return]
    : [selection?.scheduled_return, purchase?.scheduled_return];
  return returns.some((record) => {
    const { scheduled_auto_pickup: pickup, scheduled_self_delivery: parcel } = record ?? {};
    if (!time) return !!parcel && (!shipping_code || parcel.shipping_code === shipping_code);
    return (
      toMoment(pickup?.requested_pickup_at) === toMoment(time) &&
      ADDRESS.every((field) => pickup?.[field] === address?.[field])
    );
  });
}

/**
 * Books a return, or books it anew: a courier when the input names a time, else her own parcel. On her other
 * phone she may have booked or sent back what the form is about. Then it shows that instead. `describe` is
 * asked again before it leaves, as other free items may go along by then.
 */
export function sendBooking(
  form: Pick<ReturnForm, 'sender' | 'navigation'>,
  toteId: Maybe<number>,
  describe: () => BookingInput,
  { onBooked, onRefused }: Outcomes,
) {
  const { appStore } = rootStores;
  const { totes } = SERVICE_TYPES;
  const input = describe();

  const findTote = () => rootStores.totesStore.current_totes?.find(({ id }) => id === toteId);

  function readBookings() {
    const tote = findTote();
    const { tote_free_service: selection, tote_free_purchase: purchase } = tote ?? {};
    return [tote, selection, purchase].map((record) => [
      record?.id,
      record?.scheduled_return?.scheduled_auto_pickup?.requested_pickup_at,
      record?.scheduled_return?.scheduled_self_delivery?.id,
    ]);
  }

  function follow<Data>(read: (data: Data) => BookingAnswer | null): Sending<Data> {
    let answer: BookingAnswer | null = null;
    return {
      failureText: '提交失败',
      lastLook: { read: () => [readBookings(), describe()], askAgain: loadCurrentTotes },
      isDone: () => isDoneInTote(toteId, (tote) => isBooked(tote, input)),
      onAnswer(data) {
        answer = read(data);
      },
      onDone() {
        const seen = findTote();
        const isTold = () => {
          const tote = findTote();
          return !tote || tote !== seen || isBooked(tote, input);
        };
        totesChanged();
        form.sender.tellOnce(isTold, () => onBooked(answer?.return_warn));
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
