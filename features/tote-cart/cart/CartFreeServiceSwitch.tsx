/*
 * Draws the switch for raz with a question mark beside it, and the bubble that explains what
 * switching does. Both are stateless: the parent holds whether raz is on and whether the bubble is
 * open, and passes the same `isOn` to each so that label and explanation agree.
 */
import { StyleSheet, View } from 'react-native';
import { guideTarget } from '@/common/guides/guideTargets';
import { colors, fontSize, radius, space } from '@/common/theme';
import { ToggleSwitch } from '@/common/ui/buttons/ToggleSwitch';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Icon } from '@/common/ui/pictures/Icon';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { touchSlop } from '@/platform/gestures/touchSlop';

interface Props {
  isOn: boolean;
  onToggle(isOn: boolean): void;
  onHelp(): void;
}

/**
 * `onToggle` only passes the wish on; the label changes when the parent hands down a new `isOn`.
 */
export function CartFreeServiceSwitch({ isOn, onToggle, onHelp }: Props) {
  return (
    <View {...guideTarget('cart raz switch')} style={styles.row}>
      <Touchable aria-label="raz说明" {...touchSlop(10)} onPress={onHelp}>
        <Text style={styles.question}>?</Text>
      </Touchable>
      <ToggleSwitch label={isOn ? '已启用raz' : '已临时关闭raz'} isOn={isOn} onToggle={onToggle} />
    </View>
  );
}

/** Hangs under the switch, over the first tiles. */
export function FreeServiceHelpBubble({ isOn, onClose }: { isOn: boolean; onClose(): void }) {
  // A tap anywhere on the bubble closes it, the text included, so the cross needs no handler of
  // its own. The tip moves 24 further left when raz is off, as the switch's label is then two
  // characters longer and the question mark stands before it.
  return (
    <Touchable style={styles.bubble} onPress={onClose}>
      <View style={[styles.tip, { right: isOn ? 111 : 135 }]} />
      <Text style={styles.help}>
        {isOn
          ? '如果近期不方便归还raz，可以选择临时关闭，这样下个衣箱将不含raz增加的衣位。'
          : '已临时关闭raz，关闭raz的衣箱无法获得“多还奖励”，如果想要恢复使用raz，可以点击按钮开启，将恢复raz增加的衣位。'}
      </Text>
      <Icon name="close" size={16} color={colors.white} />
    </Touchable>
  );
}

/**
 * Shared by the bubble and its tip: the tip is a square turned by 45 degrees that sticks out over
 * the top edge, and it reads as an arrow only while both have one colour.
 */
const SHADE = '#3a3a3a';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.small },
  question: {
    width: 15,
    height: 15,
    borderWidth: 1,
    borderRadius: 7.5,
    borderColor: colors.textFaint,
    fontSize: 10,
    lineHeight: 13,
    color: colors.textFaint,
    textAlign: 'center',
  },
  bubble: {
    position: 'absolute',
    top: 46,
    right: scaleSize(16),
    width: 270,
    flexDirection: 'row',
    gap: space.small,
    padding: 12,
    borderRadius: radius.medium,
    backgroundColor: SHADE,
  },
  tip: {
    position: 'absolute',
    top: -4,
    width: 10,
    height: 10,
    backgroundColor: SHADE,
    transform: [{ rotate: '45deg' }],
  },
  help: { flex: 1, fontSize: fontSize.small, lineHeight: 19, color: colors.white },
});
