/*
 * Takes a tracking number through up to two questions and then sends it as a booking. submit first
 * asks about giving up the pickup if there is one to replace, checkAndSend looks the number up,
 * and send checks its characters and passes it to sendBooking together with the scope of the
 * existing return. The form from useReturnForm supplies the sender and the navigation that these
 * steps share.
 */
import { useRef } from 'react';
import { SERVICE_TYPES } from '@/api';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { rootStores } from '@/stores';
import { mainButton, plainButton, showAlert, showChoice, showNotice } from '../../parts/alerts';
import { sendBooking, toastSubmitted } from '../sendBooking';
import { useReturnForm } from '../useReturnForm';
import { type BookedReturn, getReturnScope } from './bookedReturn';

const FAILURE_PICTURE = { width: 50, height: 50 };

/** Sends a tracking number, after the questions that may come before it; for an `observer`. */
export function useTrackingSubmit(
  navigation: ScreenProps<'TrackingNumberInput'>['navigation'],
  booked: BookedReturn,
  replacesPickup?: boolean,
) {
  const form = useReturnForm(booked.tote.id, navigation);
  // Set once the warning about a known number has been shown; from then on submit sends without a
  // further lookup, unless a pickup is being replaced. A ref is enough, as nothing on screen
  // depends on it.
  const hasWarned = useRef(false);

  function send(shipping_code: string) {
    // Lower case, spaces and dashes fail here, so the caller has to pass upper case: 'sf123' ends
    // in the toast, 'SF123' goes on.
    if (!/^[0-9A-Z]*$/.test(shipping_code))
      return rootStores.appStore.showToast('输入格式有误，请重新填写', 'error');
    const return_shipping_vendor = booked.tote.return_shipping_vendor || undefined;
    sendBooking(
      form,
      booked.tote.id,
      () => ({ shipping_code, return_shipping_vendor, ...getReturnScope(booked) }),
      {
        onBooked() {
          toastSubmitted();
          form.navigation?.navigate('Totes');
        },
        onRefused({ error_code, message }) {
          // Only a wrong pattern leaves her on the form to correct the number; after any other
          // refusal the notice leads back.
          if (error_code !== 'error_shipping_code_wrong_pattern')
            return showNotice(message, () => form.navigation?.goBack());
          showAlert({
            title: '该单号格式有误，请检查',
            message,
            image: require('@/assets/images/alert/fail.svg'),
            imageStyle: FAILURE_PICTURE,
            cancel: mainButton('好的'),
          });
        },
      },
    );
  }

  /** A number that the warehouse knows already is likely that of an earlier parcel. */
  function checkAndSend(code: string) {
    form.sender.query(
      SERVICE_TYPES.totes.QUERY_EXPRESS,
      { tracking_number: code },
      {
        onAnswer({ express }) {
          if (!express?.present) return send(code);
          // Without a navigation no dialog is opened and nothing is sent.
          if (!form.navigation) return;
          hasWarned.current = true;
          showAlert({
            message: '该订单已被仓库验收，请确认\n本次输入是否正确',
            cancel: plainButton('确定无误', () => send(code)),
            other: [mainButton('重新检查')],
          });
        },
        failureText: null,
        // The lookup is only a precaution, so its failure does not hold the number back.
        onFailure: () => send(code),
      },
    );
  }

  function submit(code: string) {
    if (replacesPickup) showChoice('确定更改为自行寄回方式吗？', '确定', () => checkAndSend(code));
    else if (hasWarned.current) send(code);
    else checkAndSend(code);
  }

  return { submit, isBusy: form.sender.isBusy };
}
