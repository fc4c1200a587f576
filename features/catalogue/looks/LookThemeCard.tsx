/*
 * Draws a framed look with a numbered badge above it, counting from LOOK1 for index 0.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { tileBox } from '@/common/products/looks/LookTile';
import { colors } from '@/common/theme';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { FramedLook, type LookCardProps } from './FramedLook';

/**
 * The memo holds only while `actions` stays the same object, which useLookActions sees to.
 */
export const LookThemeCard = memo(({ index, ...props }: LookCardProps) => (
  <View style={styles.card}>
    <FramedLook {...props} mainProductStyle={styles.mainProduct} tagStyle={styles.tag} />
    <Text style={styles.badge}>LOOK{index + 1}</Text>
  </View>
));

/**
 * The badge is taken out of the layout, so the card's padding makes room for it: it ends at 18 +
 * 24 = 42, above the frame that starts at 50.
 */
const styles = StyleSheet.create({
  card: { paddingTop: 50 },
  mainProduct: { ...tileBox(180, 317), marginTop: 20, marginBottom: 15 },
  tag: {
    top: -10,
    left: scaleSize(21),
    height: scaleSize(22),
    paddingHorizontal: 8,
    backgroundColor: colors.white,
  },
  badge: {
    position: 'absolute',
    top: 18,
    left: scaleSize(31),
    paddingHorizontal: 8,
    fontSize: 22,
    lineHeight: 24,
    fontWeight: '700',
    letterSpacing: 1,
    color: colors.text,
    backgroundColor: colors.white,
  },
});
