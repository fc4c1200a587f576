/*
 * Shows the two ways of returning as tabs and renders the panel of the chosen one. The method
 * belongs to the parent: a tap calls onMethod, and the panel changes when the new value comes back
 * as a prop. Only one panel is mounted at a time, while the pickup object is passed in from above
 * and so does not depend on its panel staying mounted.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';
import { ReturnAddress } from '../parts/ReturnAddress';
import { SelfDeliveryRemind } from '../parts/returnReminds';
import { ToteScheduledAutoPickup } from '../pickup/ToteScheduledAutoPickup';
import type { Pickup } from '../pickup/usePickup';
import type { OpenReturn } from './returnInput';

/**
 * The order here is the order on screen, and the first entry of each pair is the value handed to
 * onMethod.
 */
const TABS = [
  ['scheduled_auto_pickup', '上门取件'],
  ['scheduled_self_delivery', '自行寄回'],
] as const;

/**
 * Derived from TABS, so a further tab widens this type as well. The panel choice tests only for
 * scheduled_auto_pickup and would treat the new method as self-delivery.
 */
export type ReturnMethod = (typeof TABS)[number][0];

interface Props {
  open: OpenReturn;
  pickup: Pickup;
  method: ReturnMethod;
  onMethod(method: ReturnMethod): void;
}

/** How the return travels: with a courier who comes to her, or in a parcel of her own. */
export function ToteScheduledReturn({
  open: { tote, isFreeOnly },
  pickup,
  method,
  onMethod,
}: Props) {
  return (
    <>
      <View role="tablist" style={styles.tabs}>
        {TABS.map(([type, title]) => (
          <Touchable
            key={type}
            role="tab"
            aria-selected={type === method}
            style={styles.tab}
            onPress={() => onMethod(type)}
          >
            <Text style={[styles.title, type === method && styles.shownTitle]}>{title}</Text>
            {type === method && <View style={styles.bar} />}
          </Touchable>
        ))}
      </View>
      {method === 'scheduled_auto_pickup' ? (
        <ToteScheduledAutoPickup pickup={pickup} isOnlyReturnToteFreeProduct={isFreeOnly} />
      ) : (
        <>
          <ReturnAddress address={tote.fc_address} />
          <SelfDeliveryRemind tote={tote} />
        </>
      )}
    </>
  );
}

/**
 * The bar is positioned absolutely, so showing it does not shift the title.
 */
const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', borderBottomWidth: 1, borderColor: colors.line },
  tab: { flex: 1, height: 52, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: fontSize.large, color: colors.textFaint },
  shownTitle: { fontWeight: '700', color: colors.text },
  bar: {
    position: 'absolute',
    bottom: 6,
    width: 24,
    height: 3,
    borderRadius: 2,
    backgroundColor: '#f2907b',
  },
});
