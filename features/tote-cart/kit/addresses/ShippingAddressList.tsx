/*
 * Shows a saved address with its receiver, telephone and place, and a button for editing it. In
 * selection mode the texts sit in a radio that hands the whole address to selectAddress; otherwise
 * they are plain. The row doesn't store the choice: the caller passes isSelected and has to update
 * it after a tap.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { ChoiceMark } from '@/common/ui/buttons/ChoiceMark';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Line } from '@/common/ui/Line';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import type { LocalShippingAddress } from '@/stores/customer/ShippingAddressRecord';

interface Props {
  shippingAddress: LocalShippingAddress;
  isSelected?: boolean;
  /**
   * Switches the radio on; the edit button is there in both modes.
   */
  isSelectAddress?: boolean;
  selectAddress(address: LocalShippingAddress): void;
  /**
   * Gets the address's mark, not the address itself, and the mark may be undefined.
   */
  editAddress(mark?: string): void;
}

/** One row of the address book. */
export const ShippingAddressList = observer((props: Props) => {
  // The default for isSelected gives aria-checked a real boolean even when the caller passes
  // nothing.
  const {
    shippingAddress: address,
    isSelected = false,
    isSelectAddress,
    selectAddress,
    editAddress,
  } = props;
  // Built once, as both modes show the same texts.
  const texts = (
    <View style={styles.texts}>
      <View style={styles.receiver}>
        <Text numberOfLines={1} style={[styles.strong, styles.name]}>
          {address.full_name}
        </Text>
        <Text style={styles.strong}>{address.telephone}</Text>
      </View>
      <Text style={styles.place}>{[address.state, address.city, address.district].join(' ')}</Text>
      <Text style={styles.place}>{address.address_1}</Text>
    </View>
  );

  // The edit button is a sibling of the radio, not its child, so a tap on it doesn't select the
  // address too.
  return (
    <View style={styles.row}>
      <Line at="bottom" />
      {isSelectAddress ? (
        <Touchable
          role="radio"
          aria-checked={isSelected}
          style={styles.entry}
          onPress={() => selectAddress(address)}
        >
          <ChoiceMark isChosen={isSelected} />
          {texts}
        </Touchable>
      ) : (
        <View style={styles.entry}>{texts}</View>
      )}
      <Touchable style={styles.edit} onPress={() => editAddress(address.mark)}>
        <Text style={styles.editTitle}>编辑</Text>
        <Icon name="arrow-forward" size={14} color={colors.textFaint} />
      </Touchable>
    </View>
  );
});

/**
 * The receiver line keeps 60 free on the right, because the edit button lies over that corner; a
 * long name shrinks and is cut, not the telephone. The button is centred on that line: 9 + 44 / 2
 * = 31, and 20 + 22 / 2 = 31.
 */
const styles = StyleSheet.create({
  row: { paddingBottom: StyleSheet.hairlineWidth },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingVertical: 20 },
  texts: { flex: 1, gap: 2 },
  receiver: { flexDirection: 'row', gap: 12, marginRight: 60, marginBottom: 6 },
  strong: { fontSize: 15, lineHeight: 22, fontWeight: '600', color: colors.text },
  name: { flexShrink: 1 },
  place: { fontSize: 13, lineHeight: 20, color: colors.textSoft },
  edit: {
    position: 'absolute',
    top: 9,
    right: 0,
    height: 44,
    paddingLeft: space.medium,
    flexDirection: 'row',
    alignItems: 'center',
  },
  editTitle: { fontSize: fontSize.small, color: colors.textFaint },
});
