/*
 * Lets her change the time or address of a courier pickup that is already booked. The form starts
 * from the booked pickup; submitting checks it, merges it with the scope of the return and sends
 * it as a booking. If the new time would delay a free service, she has to confirm first.
 */
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { space } from '@/common/theme';
import { ActionBar } from '@/common/ui/buttons/ActionBar';
import { FormFields } from '@/common/ui/edges/FormFields';
import { FormScrollView } from '@/common/ui/edges/FormScrollView';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import type { CurrentTote } from '@/stores/orders/TotesStore';
import { WholeTote } from '../kit/WholeTote';
import { plainButton, showAlert, showNotice } from '../parts/alerts';
import { delaysFreeService, getReturnScope, readBookedReturn } from './booked/bookedReturn';
import { returnLook } from './parts/returnLook';
import { SubmitButton } from './parts/SubmitButton';
import { ToteScheduledAutoPickup } from './pickup/ToteScheduledAutoPickup';
import { usePickup } from './pickup/usePickup';
import { sendBooking, toastSubmitted } from './sendBooking';
import { useReturnForm } from './useReturnForm';

type Props = ScreenProps<'ToteReturnModifySchedule'>;

export default (props: Props) => (
  <WholeTote id={props.route.params.toteId} title="更改预约">
    {(tote) => <ModifyScheduleForm {...props} tote={tote} />}
  </WholeTote>
);

const ModifyScheduleForm = observer(function ModifyScheduleForm({
  navigation,
  route,
  tote,
}: Props & { tote: CurrentTote }) {
  const booked = readBookedReturn(tote, route.params.scheduledReturnType);
  // The vendor comes from the existing booking, as this form has no field for it.
  const vendor = booked.tote.scheduled_return?.tote?.return_shipping_vendor;
  const form = useReturnForm(booked.tote.id, navigation);
  const pickup = usePickup(navigation, booked.pickup);

  function submit() {
    // takeInput runs only after the address has passed its check; if either gives nothing, the
    // submit stops here.
    const courier = pickup.checkAddress() && pickup.takeInput();
    if (!courier) return;
    // Later fields win, so the scope overrides the courier's input and the vendor overrides both.
    // An empty or null vendor becomes undefined.
    const input = {
      ...courier,
      ...getReturnScope(booked),
      return_shipping_vendor: vendor || undefined,
    };
    // Kept as a function, so that it can run at once or wait for the alert's button.
    const send = () =>
      sendBooking(form, booked.tote.id, () => input, {
        onBooked() {
          toastSubmitted();
          form.navigation?.popToTop();
        },
        // After a refusal she reads the message first, and only its button leaves the form.
        onRefused: ({ message }) => showNotice(message, () => form.navigation?.popToTop()),
      });

    // Compares the booked return with the newly chosen time, not the old one.
    if (!delaysFreeService(booked, courier.requested_pickup_at)) return send();
    // The cancel button has no step, so nothing is sent and her input stays in the form.
    showAlert({
      title: '确认更改取件时间吗？',
      message: '按衣箱使用规则，延迟归还可能导致产生raz租赁金或商品滞还金',
      cancel: plainButton('取消'),
      other: [plainButton('确定更改', send)],
    });
  }

  return (
    <TitledScreen title="更改预约">
      <FormScrollView ref={pickup.form}>
        <Text style={[returnLook.heading, styles.heading]}>上门取件</Text>
        <FormFields sender={form.sender}>
          <ToteScheduledAutoPickup pickup={pickup} />
        </FormFields>
      </FormScrollView>
      <ActionBar>
        <SubmitButton title="确认提交" isBusy={form.sender.isBusy} onPress={submit} />
      </ActionBar>
    </TitledScreen>
  );
});

const styles = StyleSheet.create({
  heading: { paddingTop: 20, paddingHorizontal: space.medium },
});
