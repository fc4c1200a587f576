/*
 * Shows the checkbox and the agreement links of the sign-in form, and shakes the row while a
 * missed tick calls for her attention. It keeps no state: the parent passes in whether the box is
 * ticked and whether it was missed, and hears of presses through the two callbacks.
 */
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import { touchSlop } from '@/platform/gestures/touchSlop';
import { Keyframes } from '@/platform/views/Keyframes';
import { colors, fontSize } from '../../theme';
import { Touchable } from '../../ui/buttons/Touchable';
import { Icon } from '../../ui/pictures/Icon';
import { Text } from '../../ui/text/Text';
import { AGREEMENTS } from '../agreements';

/** A short shake, then a rest. */
const SHAKE = { at: [0, 0.05, 0.1, 0.15, 0.2, 0.25, 1], translateX: [0, -6, 6, -4, 4, 0, 0] };
/**
 * The row stays in the same Keyframes wrapper at rest, so starting or ending the shake only swaps
 * the track.
 */
const STILL = { at: [0, 1], translateX: [0, 0] };
/**
 * The shake fills the first quarter of a round, 400 ms, and the row then rests for 1200 ms.
 */
const SHAKE_EVERY_MS = 1600;

interface Props {
  checked: boolean;
  /** It shakes until she has seen it: an alert may lie over it for a while. */
  isMissed: boolean;
  /**
   * The tick changes only when the parent passes a new `checked`.
   */
  onToggle(): void;
  /**
   * Gets the `url` of the agreement she pressed.
   */
  onOpenPage(uri: string): void;
}

export function AgreementRow({ checked, isMissed, onToggle, onOpenPage }: Props) {
  // The separator precedes each link but the first, which gives 《用户服务协议》、《隐私政策》. The addresses
  // serve as keys and must differ.
  return (
    <Keyframes
      track={isMissed ? SHAKE : STILL}
      loop={isMissed}
      duration={SHAKE_EVERY_MS}
      style={styles.row}
    >
      <Touchable
        role="checkbox"
        aria-label="我已阅读并同意"
        aria-checked={checked}
        {...touchSlop(20)}
        style={[styles.box, checked && styles.ticked]}
        onPress={onToggle}
      >
        {checked && <Icon name="check" size={12} color={colors.white} />}
      </Touchable>
      <Text style={styles.text}>
        我已阅读并同意
        {AGREEMENTS.map(({ title, url }, place) => (
          <Fragment key={url}>
            {place > 0 && '、'}
            <Text role="link" style={styles.link} onPress={() => onOpenPage(url)}>
              {title}
            </Text>
          </Fragment>
        ))}
      </Text>
    </Keyframes>
  );
}

/**
 * Half of its width as radius makes the box a circle. The text may shrink, so on a narrow screen
 * it wraps beside the box.
 */
const styles = StyleSheet.create({
  row: {
    paddingVertical: 16,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
  box: {
    // Its touch area reaches over the first words.
    zIndex: 1,
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: '#bbb',
  },
  ticked: { borderColor: colors.highlight, backgroundColor: colors.highlight },
  text: { flexShrink: 1, fontSize: fontSize.small, lineHeight: 18, color: colors.textFaint },
  link: { color: '#72ace3' },
});
