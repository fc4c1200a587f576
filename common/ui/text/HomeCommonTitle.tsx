/*
 * Draws a title over a coloured band, with a link at the far end of the row when there is
 * something to press. The band is positioned absolutely and comes first in the heading, so the
 * title paints on top of it. Its width is worked out from the text, not measured, so no layout
 * pass is needed.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { device } from '@/platform/device/device';
import { touchSlop } from '@/platform/gestures/touchSlop';
import { colors } from '../../theme';
import { Touchable } from '../buttons/Touchable';
import { Icon } from '../pictures/Icon';
import { scaleSize } from '../scaleSize';
import { Text } from './Text';

/**
 * Sets the font size, the band's left offset and its width per sign, so that a change here keeps
 * the three in step.
 */
const TITLE_SIZE = 18;

interface Props {
  title?: string | null;
  /** Adds the link at the right. */
  onPress?: (() => void) | null;
  /** The text of the link. */
  description?: string | null;
  style?: StyleProp<ViewStyle>;
  /** Makes the band behind the title white. */
  hiddenTintColor?: boolean;
}

/** The heading of a section on a long page. */
export function HomeCommonTitle({ title, onPress, description, style, hiddenTintColor }: Props) {
  // The spread counts code points: a simple emoji adds 18, not the 36 that `length` would give.
  // Four signs make a band 72 wide, a null title one of 0.
  const band = {
    width: TITLE_SIZE * [...(title ?? '')].length,
    backgroundColor: hiddenTintColor ? colors.white : '#f9efed',
  };
  return (
    <View style={[styles.row, style]}>
      <View style={styles.heading}>
        <View style={[styles.band, band]} />
        <Text role="heading" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      </View>
      {onPress && (
        <Touchable {...touchSlop(10)} style={styles.link} onPress={onPress}>
          <Text style={styles.linkText}>{description || '查看全部'}</Text>
          <Icon name="arrow-forward" size={15} color={colors.textFaint} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 44,
    marginVertical: scaleSize(20, { maxLock: true }),
    marginHorizontal: scaleSize(16),
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
  },
  heading: { flexShrink: 1 },
  band: { position: 'absolute', left: TITLE_SIZE, bottom: device.os === 'ios' ? 0 : 2, height: 19 },
  title: { fontSize: TITLE_SIZE, fontWeight: '700', color: '#000' },
  link: { flexDirection: 'row', alignItems: 'center' },
  linkText: { marginRight: 8, color: colors.textFaint },
});
