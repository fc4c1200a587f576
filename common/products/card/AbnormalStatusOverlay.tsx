import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, radius } from '../../theme';
import { Text } from '../../ui/text/Text';
import { INSET } from './cardGeometry';

interface Props {
  /** What `getProductAbnormalStatus` says. */
  status?: string | null;
  isMall?: boolean;
  isSubscriber?: boolean;
  /** The photo's size, where the photo doesn't fill the parent. */
  style?: StyleProp<ViewStyle>;
}

/** Says over a photo why its product can't be had: plainly to those who could take it otherwise. */
export function AbnormalStatusOverlay({ status, isMall, isSubscriber, style }: Props) {
  if (!status) return null;
  const isVeiled = isMall || isSubscriber;
  return (
    <View style={[styles.cover, isVeiled ? styles.veil : styles.corner, style]}>
      <Text style={[styles.badge, isVeiled ? styles.dark : styles.light]}>
        {isMall ? '无货' : status}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', top: 0, left: 0, right: 0, bottom: 0, pointerEvents: 'none' },
  veil: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.3)',
  },
  corner: { alignItems: 'flex-start', justifyContent: 'flex-end' },
  badge: {
    minWidth: 50,
    paddingHorizontal: 3,
    borderRadius: radius.small,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 18,
    textAlign: 'center',
    color: colors.white,
  },
  dark: { backgroundColor: 'rgba(51, 51, 51, 0.8)' },
  light: { marginLeft: INSET, marginBottom: 9, backgroundColor: 'rgba(0, 0, 0, 0.2)' },
});
