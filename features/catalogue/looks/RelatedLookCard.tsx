/*
 * Draws a framed look and, below it, what parts it from the next one. Under the first card that is
 * a band with the heading for the related looks, under the later ones a thin line.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { tileBox } from '@/common/products/looks/LookTile';
import { colors } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';
import { FramedLook, type LookCardProps } from './FramedLook';

/** The first card also carries the heading of those that follow. */
export const RelatedLookCard = memo(({ index, ...props }: LookCardProps) => (
  <View style={styles.card}>
    <FramedLook {...props} mainProductStyle={styles.mainProduct} />
    {index === 0 ? (
      <>
        <View style={styles.band} />
        <Text role="heading" style={styles.heading}>
          相关LOOK
        </Text>
      </>
    ) : (
      <View style={styles.line} />
    )}
  </View>
));

/**
 * The line sits midway between two cards: 24 above it, and below it the 12 of this card's padding
 * plus the 12 of the next card's.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: 12 },
  mainProduct: { ...tileBox(180, 300), marginTop: 30, marginBottom: 15 },
  band: { height: 7, marginTop: 32, backgroundColor: colors.wash },
  heading: {
    marginTop: 24,
    marginHorizontal: 16,
    fontSize: 18,
    fontWeight: '700',
    color: colors.text,
  },
  line: { height: 1, marginTop: 24, marginHorizontal: 16, backgroundColor: '#f3f3f3' },
});
