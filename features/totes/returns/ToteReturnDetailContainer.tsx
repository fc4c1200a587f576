/*
 * Shows a return that is already booked, either as a courier pickup or as a parcel that she sends
 * herself. The booked return decides which view comes first and, with the view, which buttons
 * stand below. Each button names a step, and the steps switch the view or open another screen.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { ActionBar, ActionButton } from '@/common/ui/buttons/ActionBar';
import { TitledScreen } from '@/common/ui/TitledScreen';
import type { CurrentTote } from '@/stores/orders/TotesStore';
import { WholeTote } from '../kit/WholeTote';
import { getDetailButtons, readBookedReturn } from './booked/bookedReturn';
import { ToteReturnDetailPickupView } from './booked/ToteReturnDetailPickupView';
import { ToteReturnDetailSelfDeliveryView } from './booked/ToteReturnDetailSelfDeliveryView';

type Props = ScreenProps<'ToteReturnDetail'>;

/**
 * The title is for the waiting screen only; the details draw their own bar.
 */
export default (props: Props) => (
  <WholeTote id={props.route.params.toteId} title="预约详情">
    {(tote) => <ToteReturnDetail {...props} tote={tote} />}
  </WholeTote>
);

function ToteReturnDetail({ navigation, route: { params }, tote }: Props & { tote: CurrentTote }) {
  const booked = readBookedReturn(tote, params.scheduledReturnType);
  // Nothing is sent for it: the courier stays booked until she enters a tracking number.
  const [wantsParcel, setWantsParcel] = useState(false);
  // With a pickup booked, the pickup view comes first and parcelView swaps it for the parcel view.
  // Without one, the parcel view shows from the start.
  const showsPickup = !!booked.pickup && !wantsParcel;

  // The keys must match the leadsTo values of the buttons, which look up their step here.
  const steps = {
    parcelView: () => setWantsParcel(true),
    changePickup: () => navigation.navigate('ToteReturnModifySchedule', params),
    // The flag follows the booking and not the view: it stays true when she has switched to the
    // parcel view with a courier still booked.
    trackingNumber: () =>
      navigation.navigate('TrackingNumberInput', {
        ...params,
        isScheduledAutoPickup: !!booked.pickup,
      }),
  };

  // The key remounts the ScrollView when the view changes, so the new one starts at its top.
  return (
    <TitledScreen title={showsPickup ? '预约详情' : '自行寄回'}>
      <ScrollView key={String(showsPickup)}>
        {showsPickup ? (
          <ToteReturnDetailPickupView booked={booked} />
        ) : (
          <ToteReturnDetailSelfDeliveryView
            booked={booked}
            openLockerGuide={() => navigation.navigate('HiveBox')}
          />
        )}
      </ScrollView>
      <ActionBar>
        {getDetailButtons(booked, showsPickup).map(({ leadsTo, ...button }) => (
          <ActionButton
            key={leadsTo}
            {...button}
            isOutlined={leadsTo !== 'trackingNumber'}
            onPress={steps[leadsTo]}
          />
        ))}
      </ActionBar>
    </TitledScreen>
  );
}
