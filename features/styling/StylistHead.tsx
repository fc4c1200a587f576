/*
 * Sets the stylist's portrait and nickname side by side in a row that is pulled up over the edge
 * of its card.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, radius, space } from '@/common/theme';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';
import type { StylingService } from '@/stores/catalogue/RecommendServiceStore';

/** The top of a card with the stylist's note: her portrait sticks out above it. */
export function StylistHead({ stylist }: { stylist: StylingService['recommend_stylist'] }) {
  return (
    <View style={styles.row}>
      <AppImage
        source={{ uri: stylist?.portrait_url }}
        description="搭配师"
        style={styles.portrait}
      />
      <Text numberOfLines={2} style={styles.name}>
        {stylist?.nickname}
      </Text>
    </View>
  );
}

/**
 * In a card without top padding the portrait reaches from -12 to 73, so the part inside the card
 * has its middle at 36.5. Centring alone would put the name at 30.5; its top margin of 12 moves it
 * down by half of that, to 36.5.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.medium,
    marginTop: -12,
    marginBottom: space.medium,
  },
  portrait: { width: 64, height: 85, borderRadius: radius.medium, backgroundColor: colors.wash },
  name: { flex: 1, marginTop: 12, fontSize: fontSize.title, fontWeight: '700', color: colors.text },
});
