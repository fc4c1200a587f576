/*
 * Draws a pressable card with a title, a thin divider and a one-line description above a row of up
 * to four pictures. It holds no state and sends no request: `HomeRecommendCarousel` supplies the
 * texts, the addresses and the action.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PRESS_DELAY_MS } from '@/common/banners/BannerPicture';
import { colors, fontSize, radius } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import type { Maybe } from '@/stores/records';
import { GarmentPicture } from '../GarmentPicture';
import { CONTENT_WIDTH } from '../sectionStyles';

interface Props {
  /**
   * Also read out as the label of the whole card.
   */
  title: string;
  /** The description. */
  children: ReactNode;
  /**
   * A missing list leaves the picture row empty but as high as before. A missing entry still gets
   * a `GarmentPicture` and counts as one of the four.
   */
  pictures: Maybe<readonly Maybe<string>[]>;
  onPress(): void;
}

/**
 * The children are placed inside a `Text` of one line, so they should be text or nested `Text`. A
 * long description shrinks and is cut off, while the title keeps its width.
 */
export function RecommendCard({ title, children, pictures, onPress }: Props) {
  return (
    <Touchable
      aria-label={title}
      unstable_pressDelay={PRESS_DELAY_MS}
      style={styles.card}
      onPress={onPress}
    >
      <View style={styles.heading}>
        <Text style={styles.title}>{title}</Text>
        <View style={styles.divider} />
        <Text numberOfLines={1} style={styles.description}>
          {children}
        </Text>
      </View>
      <View style={styles.pictures}>
        {pictures?.slice(0, 4).map((uri, place) => (
          <GarmentPicture key={place} uri={uri} width={66} />
        ))}
      </View>
    </Touchable>
  );
}

/**
 * Where `scaleSize` changes nothing, 343 less 32 of padding and 2 of border leaves 309. Four
 * pictures of 66 with three gaps of 15 take exactly that, so wider pictures or gaps would overflow
 * the card.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    width: CONTENT_WIDTH,
    height: scaleSize(180),
    paddingHorizontal: scaleSize(16),
    justifyContent: 'center',
    gap: scaleSize(14),
    borderWidth: 1,
    borderRadius: radius.medium,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { fontSize: fontSize.large, fontWeight: '700', color: colors.text },
  divider: { width: 1, height: 12, backgroundColor: '#d8d8d8' },
  description: { flexShrink: 1, fontSize: fontSize.small, color: colors.textFaint },
  pictures: { height: scaleSize(99), flexDirection: 'row', gap: scaleSize(15) },
});
