/*
 * Shows the pickup time and address as two cards that she can press, with the courier's
 * instructions below. The choices live in the `pickup` object that the caller passes in, so the
 * form that submits them reads the same values. Pressing a card opens the time picker or the
 * address selection, and the `observer` renders anew when a choice changes. A chosen time is
 * dropped when the state or city changes or the cards go away.
 */
import { observer } from 'mobx-react';
import { type PropsWithChildren, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { colors, fontSize, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { RequiredField } from '@/common/ui/edges/RequiredField';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import { isValidCustomerName } from '@/common/validators';
import { WarningLine } from '@/features/tote-cart/kit/WarningLine';
import type { LocalShippingAddress } from '@/stores/customer/ShippingAddressRecord';
import { addressText, contactText } from '../../kit/addressTexts';
import { toteLook } from '../../parts/toteLook';
import { PickupRemind } from '../parts/returnReminds';
import { useBookingPicker } from './useBookingPicker';
import type { Pickup } from './usePickup';

/**
 * Shared with the form's submit, so that the warning under the address and the question that stops
 * the booking say the same.
 */
export const REAL_NAME_WARNING = '根据国家主管部门要求实行实名收寄，请填写真实姓名';

interface Props {
  pickup: Pickup;
  isOnlyReturnToteFreeProduct?: boolean;
}

/** The cards on which she says when and where the courier comes. */
export const ToteScheduledAutoPickup = observer((props: Props) => {
  const { pickup, isOnlyReturnToteFreeProduct } = props;
  // The time depends on state and city alone: another street in the same city keeps it, while
  // another city runs the effect's cleanup, which sets it to null.
  const { addresses, address, time, setTime } = pickup;
  const openPicker = useBookingPicker(pickup);

  // A time holds for one city, and only while these cards show it.
  useEffect(() => () => setTime(null), [address?.state, address?.city]);

  // Runs on mount and when `addresses` changes, and reports only if the selected address has a
  // first line by then.
  useEffect(() => {
    if (address?.address_1) AnalyticsTracker.onEvent({ id: 'fill_in_returnTote_address' });
  }, [addresses]);

  // The time is marked as required while it is empty; an address that is missing shows its
  // placeholder instead.
  return (
    <>
      <RequiredField isEmpty={!time}>
        <Card testID="pickup-time" onPress={openPicker}>
          <Choice title="取件时间" placeholder="选择取件时间" value={time?.shown} />
        </Card>
      </RequiredField>
      <View style={styles.line} />
      <Card testID="pickup-address" onPress={pickup.selectAddress}>
        {address ? (
          <Address address={address} />
        ) : (
          <Choice title="取件地址" placeholder="选择取件地址" />
        )}
      </Card>
      <PickupRemind isOnlyReturnToteFreeProduct={isOnlyReturnToteFreeProduct} />
    </>
  );
});

/**
 * Gives both cards the same row and arrow. The remaining props, `testID` and `onPress`, go to the
 * touchable, while the style is set here and can't be passed in.
 */
function Card({ children, ...props }: PropsWithChildren<{ testID: string; onPress(): void }>) {
  return (
    <Touchable {...props} style={[toteLook.row, styles.card]}>
      {children}
      <Icon name="arrow-forward" size={16} color={colors.textFaint} />
    </Touchable>
  );
}

/**
 * Without a value the placeholder takes its place in a fainter colour. The address card passes
 * none, since a selected address is drawn by `Address`.
 */
function Choice(props: { title: string; placeholder: string; value?: string }) {
  return (
    <>
      <Text style={[toteLook.title, toteLook.fill]}>{props.title}</Text>
      <Text style={[styles.value, !props.value && styles.placeholder]}>
        {props.value ?? props.placeholder}
      </Text>
    </>
  );
}

/**
 * An observer of its own, so a change to a field of the same address record, such as a corrected
 * name, redraws it. The warning here only informs; the booking is stopped by the same name check
 * at submit.
 */
const Address = observer(({ address }: { address: LocalShippingAddress }) => (
  <View style={styles.address}>
    <Text style={toteLook.title}>{contactText(address)}</Text>
    <Text style={toteLook.note}>{addressText(address)}</Text>
    {!isValidCustomerName(address.full_name) && <WarningLine text={REAL_NAME_WARNING} />}
  </View>
));

const styles = StyleSheet.create({
  card: { gap: 4, paddingHorizontal: space.medium, paddingVertical: 18 },
  line: { height: 1, marginHorizontal: space.medium, backgroundColor: colors.line },
  value: { fontSize: fontSize.body, color: colors.textSoft },
  placeholder: { color: colors.textFaint },
  address: { flex: 1, gap: 6 },
});
