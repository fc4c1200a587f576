import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, radius } from '../theme';
import { Text } from '../ui/text/Text';
import type { FreeKind } from './freeHelp';
import type { ScheduledReturnType } from './scheduledReturns';

interface Props {
  kind: FreeKind | ScheduledReturnType;
  style?: StyleProp<ViewStyle>;
}

/** Says whether a text is about the free selection or the free purchase. */
export function FreeKindBadge({ kind, style }: Props) {
  const isSelection = kind === 'free_service' || kind === 'tote_free_service_scheduled_return';
  return (
    <View style={[styles.badge, isSelection && styles.dark, style]}>
      <Text style={[styles.name, isSelection && styles.gold]}>{isSelection ? 'raz' : 'vav'}</Text>
    </View>
  );
}

/** For the top left corner of a free-purchase item's picture. */
export const FreePurchaseTag = () => <FreeKindBadge kind="free_purchase" style={styles.corner} />;

const styles = StyleSheet.create({
  badge: { width: 32, height: 16, borderRadius: radius.small, backgroundColor: '#f2907b' },
  dark: { backgroundColor: '#33302e' },
  corner: {
    position: 'absolute',
    top: 0,
    left: 0,
    borderRadius: 0,
    borderBottomRightRadius: radius.medium,
  },
  name: {
    fontSize: 11,
    lineHeight: 15,
    fontWeight: '700',
    textAlign: 'center',
    color: colors.white,
  },
  gold: { color: '#f3d19e' },
});
