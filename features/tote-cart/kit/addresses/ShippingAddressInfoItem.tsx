/*
 * Lays out one form row with its label on the left and, on the right, either a text input or a
 * touchable that opens a region picker. The flag isAreaPicker decides which, and the two row types
 * make sure that a caller passes the props belonging to that kind. The row keeps no value of its
 * own: it shows what it is given and reports edits or taps.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Line } from '@/common/ui/Line';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import { TextInput } from '@/common/ui/text/TextInput';
import { growing } from '@/platform/views/growing';

interface TextRow {
  /**
   * Optional, so that a text row may simply leave it out; undefined and false both lead to the
   * input.
   */
  isAreaPicker?: false;
  textContent: string;
  /**
   * Where it is missing, a general prompt to fill in the field is shown.
   */
  placeholder?: string;
  isTelephone?: boolean;
  /** It turns to the next line where a short one would be cut. */
  isLong?: boolean;
  /**
   * Receives text without line breaks: a break and the blanks around it become one space, so a
   * pasted "a \n b" arrives as "a b".
   */
  getInputValue(text: string): void;
}

interface RegionRow {
  isAreaPicker: true;
  /**
   * Joined with spaces for display; an empty list joins to nothing and brings up the prompt to
   * choose.
   */
  selectedValue: readonly string[];
  showPicker(): void;
}

/** A labelled row of an address form. */
export function ShippingAddressInfoItem(props: { categoryTitle: string } & (TextRow | RegionRow)) {
  return (
    <View style={styles.row}>
      <Line at="bottom" />
      <Text style={styles.label}>{props.categoryTitle}</Text>
      {props.isAreaPicker ? (
        <Touchable
          aria-label={props.categoryTitle}
          style={styles.region}
          onPress={props.showPicker}
        >
          <Text numberOfLines={2} style={styles.value}>
            {props.selectedValue.join(' ') || <Text style={styles.placeholder}>请选择</Text>}
          </Text>
          <Icon name="arrow-forward" size={16} color={colors.textFaint} />
        </Touchable>
      ) : (
        <TextInput
          aria-label={props.categoryTitle}
          value={props.textContent}
          placeholder={props.placeholder ?? '请填写'}
          placeholderTextColor={styles.placeholder.color}
          number={props.isTelephone ? 'telephone' : undefined}
          multiline={props.isLong}
          submitBehavior="blurAndSubmit"
          style={[styles.value, styles.input, props.isLong && [styles.long, growing]]}
          onChangeText={(text) => props.getInputValue(text.replace(/\s*\n\s*/g, ' '))}
        />
      )}
    </View>
  );
}

/**
 * Later styles win in the input's list, so a long row is centred by long although input asks for
 * stretch.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.medium,
    paddingBottom: StyleSheet.hairlineWidth,
  },
  label: { fontSize: fontSize.body, color: colors.textSoft },
  region: { flex: 1, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: 4 },
  value: { flex: 1, fontSize: fontSize.body, color: colors.text, textAlign: 'right' },
  placeholder: { color: '#ccc' },
  input: { minWidth: 0, alignSelf: 'stretch', padding: 0 },
  long: { alignSelf: 'center', marginVertical: space.small },
});
