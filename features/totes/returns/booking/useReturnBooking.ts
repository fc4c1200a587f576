/*
 * Holds her choices for a return and turns them into one booking request. `submit` checks what the
 * chosen method needs, `book` puts the parts reminder in front where a whole tote goes back, and
 * `sendBooking` takes the input from `describe`. The outcome comes back through `onBooked` or
 * `onRefused`, which leave the screen. What can go back at all is decided beforehand in `open`;
 * here only her choices are added.
 */
import { useState } from 'react';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { totesChanged } from '@/common/events/facts';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { isValidCustomerName } from '@/common/validators';
import { chinaNow, readDate } from '@/platform/clocks';
import { useLatest } from '@/platform/useLatest';
import type { Maybe } from '@/stores/records';
import { showChoice, showNotice } from '../../parts/alerts';
import { REAL_NAME_WARNING } from '../pickup/ToteScheduledAutoPickup';
import { type Pickup, usePickup } from '../pickup/usePickup';
import { sendBooking, toastSubmitted } from '../sendBooking';
import { useReturnForm } from '../useReturnForm';
import {
  type FreeServiceReturnType,
  getToteReturnInput,
  type OpenReturn,
  type Reasons,
} from './returnInput';
import type { ReturnMethod } from './ToteScheduledReturn';
import { usePartsReminder } from './usePartsReminder';

/** What she has chosen for a return, and its sending; for an `observer`. */
export function useReturnBooking(
  navigation: ScreenProps<'ToteReturn'>['navigation'],
  open: OpenReturn,
) {
  const { tote, isFreeOnly } = open;
  const form = useReturnForm(tote.id, navigation);
  const pickup = usePickup(navigation);
  const afterPartsReminder = usePartsReminder(tote.id);
  // With her next tote comes another free selection, about which she hasn't decided.
  const [keptSelection, setKeptSelection] = useState<Maybe<string>>(null);
  // The id is kept rather than a flag: if she keeps `s1` and `open` then offers `s2`, the
  // comparison fails and the choice falls back to `allReturn`.
  const keepsSelection = !!keptSelection && keptSelection === open.freeService?.id;
  const freeServiceReturnType: FreeServiceReturnType = keepsSelection ? 'allLeft' : 'allReturn';
  const [reasons, setReasons] = useState<Reasons>({});
  const [method, setMethod] = useState<ReturnMethod>('scheduled_auto_pickup');

  // True when she keeps the free selection and no free purchases are open. The booking is still
  // sent, with a slot count of 0, but no parcel needs a courier.
  const sendsNothing = isFreeOnly && !open.freePurchase && freeServiceReturnType === 'allLeft';

  function decide(type: FreeServiceReturnType) {
    // `sendsNothing` still tells of the choice before this one. Coming from a state without a
    // parcel, she starts again with the courier as the method.
    if (sendsNothing) setMethod('scheduled_auto_pickup');
    setKeptSelection(type === 'allLeft' ? open.freeService?.id : null);
  }

  function onBooked(return_warn: Maybe<string>) {
    const styledAt = readDate(tote.styled_at);
    // The length of stay is reported only for a whole tote whose styling date can be read.
    if (!isFreeOnly && styledAt) {
      const days = String(chinaNow().diff(styledAt, 'day'));
      AnalyticsTracker.onEvent({ id: 'tote_length_of_stay', attributes: { days } });
    }
    // `replace` takes the form off the stack, so going back from the done screen doesn't reopen a
    // form that is already booked.
    if (form.navigation && !isFreeOnly && (tote.display_rate_incentive_guide || return_warn)) {
      return form.navigation.replace('ToteReturnScheduledDone', {
        toteId: tote.id,
        isRated: !!tote.rating_incentive?.has_incentived,
        return_warn,
      });
    }
    toastSubmitted();
    form.navigation?.popToTop();
  }

  // A refusal can mean that the totes have changed elsewhere, so they are announced as changed
  // before she leaves the form.
  function leaveRefused() {
    totesChanged();
    form.navigation?.popToTop();
  }

  const sendsItself = sendsNothing || method === 'scheduled_self_delivery';
  // Read through `useLatest`, since the reminder may delay sending: the input is built from the
  // choices as they stand then. Spreading null adds nothing, so courier fields stay out when she
  // sends the parcel herself or sends none.
  const describe = useLatest((courier?: ReturnType<Pickup['takeInput']>) => ({
    ...getToteReturnInput(open, freeServiceReturnType, reasons),
    ...(sendsItself ? null : courier),
  }));

  function book(courier?: ReturnType<Pickup['takeInput']>) {
    const send = () =>
      sendBooking(form, tote.id, () => describe.current(courier), {
        onBooked,
        onRefused: ({ message }) => showNotice(message, leaveRefused),
      });
    // A return of free items alone skips the parts reminder, which speaks of the tote's pieces.
    if (isFreeOnly) send();
    else afterPartsReminder(send);
  }

  function submit() {
    // Without a courier neither address, name nor pickup time matters, so all the checks below are
    // skipped.
    if (sendsItself) return book();
    if (!pickup.checkAddress()) return;
    if (!isValidCustomerName(pickup.address?.full_name)) {
      return showChoice(REAL_NAME_WARNING, '去修改', pickup.editAddress);
    }
    // Without courier input nothing is booked, and the form stays as it is.
    const courier = pickup.takeInput();
    if (courier) book(courier);
  }

  return {
    freeServiceReturnType,
    decide,
    reasons,
    setReasons,
    method,
    setMethod,
    pickup,
    sendsNothing,
    isCommitting: form.sender.isBusy,
    submit,
  };
}
