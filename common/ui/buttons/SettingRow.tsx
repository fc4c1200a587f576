/*
 * Draws one line of a settings list: a title on the left and, on the right, either the caller's
 * own component or a value with an arrow. The same content goes into a `Touchable` when the row
 * can be tapped and into a plain `View` when it can't. It keeps no state.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Icon } from '../pictures/Icon';
import { Text } from '../text/Text';
import { Touchable } from './Touchable';

const FAINT = '#d7d7d7';

interface Props {
  leftStr: string;
  titleStyle?: StyleProp<TextStyle>;
  rightStr?: string | null;
  /** Drawn in place of the tip, the value and the arrow: a switch, for example. */
  rightComponent?: ReactNode;
  /** Drawn before the value. */
  rightTipComponent?: ReactNode;
  onPress?: () => void;
  /**
   * Makes the value faint, removes the arrow and stops the row's taps. It isn't passed to
   * `rightComponent`, which the caller has to disable itself.
   */
  disabled?: boolean;
  hiddenLine?: boolean;
  /** "push" adds the note on what turning recommendations off does. */
  type?: 'push';
  style?: StyleProp<ViewStyle>;
}

export function SettingRow({
  leftStr,
  titleStyle,
  rightStr,
  rightComponent,
  rightTipComponent,
  onPress,
  disabled,
  hiddenLine,
  type,
  style,
}: Props) {
  // The caller's `style` comes last, so it can replace the height, the margins or the line.
  const row = [styles.row, !hiddenLine && styles.line, style];
  const content = (
    <>
      <View>
        <Text style={[styles.text, titleStyle]}>{leftStr}</Text>
        {type === 'push' && <Text style={styles.note}>关闭后将无法看到为你推荐栏目</Text>}
      </View>
      {rightComponent || (
        <View style={styles.right}>
          {rightTipComponent}
          <Text numberOfLines={1} style={[styles.text, styles.value, disabled && styles.faint]}>
            {rightStr}
          </Text>
          {!disabled && <Icon name="arrow-forward" size={20} color={FAINT} />}
        </View>
      )}
    </>
  );

  // A screen reader wouldn't find a switch inside a button.
  if (!onPress || disabled) return <View style={row}>{content}</View>;
  return (
    <Touchable activeOpacity={0.5} style={row} onPress={onPress}>
      {content}
    </Touchable>
  );
}

/**
 * A long value gives way to the title: `right` and `value` may shrink, and the single line is then
 * cut short.
 */
const styles = StyleSheet.create({
  row: {
    height: 60,
    marginHorizontal: 20,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
  },
  line: { borderBottomWidth: 1, borderColor: '#f2f2f2' },
  text: { fontSize: 13, color: '#666' },
  note: { marginTop: 8, fontSize: 11, color: FAINT },
  right: { flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  value: { flexShrink: 1, marginRight: 8 },
  faint: { color: FAINT },
});
