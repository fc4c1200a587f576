/*
 * Draws a compact button in one of three looks. With an `onPress` it is a `Touchable` with a reach
 * beyond its frame; without one, the same frame and label go into a plain `View`. Both ways share
 * `frame` and `label`, so a change of look belongs there.
 */
import { StyleSheet, View } from 'react-native';
import { touchSlop } from '@/platform/gestures/touchSlop';
import type { Maybe } from '@/stores/records';
import { colors, fontSize, radius } from '../../theme';
import { Text } from '../text/Text';
import type { ButtonProps } from './Button';
import { fadesWhole, pale } from './pale';
import { Touchable } from './Touchable';

interface Props extends Pick<ButtonProps, 'disabled' | 'style'> {
  title: Maybe<string>;
  /**
   * The key picks the frame from `styles` and the label's colour from `TEXT_COLORS`, so a new look
   * needs an entry in both.
   */
  look?: 'plain' | 'accent' | 'filled';
  isRound?: boolean;
  /** Without it the touch goes to what lies around. */
  onPress?(): void;
}

/**
 * `REACH` adds 8 points above and 8 below, which makes 46 for the finger.
 */
export const SMALL_BUTTON_HEIGHT = 30;

/** High enough for a thumb; buttons that stand side by side keep their sides. */
const REACH = { top: 8, right: 3, bottom: 8, left: 3 };

const TEXT_COLORS = { plain: colors.textSoft, accent: colors.accent, filled: colors.white };

/** For the end of a row, and for cards with several buttons. */
export function SmallButton({ title, look = 'plain', isRound, disabled, onPress, style }: Props) {
  // Order matters: `round` has to follow `button` to replace its padding of 10 with 12 and its
  // radius with 15.
  const frame = [styles.button, styles[look], isRound && styles.round, disabled && pale, style];
  const label = (
    <Text numberOfLines={1} style={[styles.title, { color: TEXT_COLORS[look] }]}>
      {title}
    </Text>
  );
  if (!onPress) {
    return (
      <View collapsable={false} style={frame}>
        {label}
      </View>
    );
  }
  return (
    <Touchable
      {...fadesWhole}
      {...touchSlop(REACH)}
      disabled={disabled}
      style={frame}
      onPress={onPress}
    >
      {label}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    height: SMALL_BUTTON_HEIGHT,
    paddingHorizontal: 10,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: radius.small,
  },
  round: { paddingHorizontal: 12, borderRadius: SMALL_BUTTON_HEIGHT / 2 },
  plain: { borderColor: '#d9d9d9' },
  accent: { borderColor: colors.accent },
  filled: { borderColor: colors.accent, backgroundColor: colors.accent },
  title: { fontSize: fontSize.small },
});
