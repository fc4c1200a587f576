/*
 * Shows the reward offer over a background picture, with a card below that holds the progress
 * track and a line about the reward. The counts and the reward flag arrive as one group, are read
 * for the texts and are passed on whole to the track. The track turns them into percentages
 * through getProgressTrack and places its dots by them.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, radius, space } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';
import type { Maybe } from '@/stores/records';
import { look } from '../../parts/look';
import { getProgressTrack } from './progressTrack';

interface Progress {
  count: number;
  currentCount: number;
  hasIncentived: boolean;
}

/** The reward for rating every garment, and how far she has come. */
export function RatingStatusBar({
  amount,
  rating,
  ...progress
}: Progress & { amount: Maybe<number>; rating(): void }) {
  // The button further down needs both conditions: the reward is not yet given and garments are
  // left to rate. With 4 of 4 rated it disappears even while hasIncentived is still false; with 0
  // rated it says 开始评价, from 1 on 继续评价.
  const { count, currentCount, hasIncentived } = progress;
  return (
    <View style={styles.block}>
      <AppImage
        source={require('@/assets/images/rating/reward_ground.svg')}
        style={styles.ground}
      />
      <View style={[look.row, styles.header]}>
        <AppImage source={require('@/assets/images/rating/gift.svg')} style={styles.gift} />
        <Text style={[look.grow, styles.offer]}>
          评价领<Text style={styles.amount}>{amount}</Text>元奖励金
        </Text>
        <Text style={styles.count}>
          已评{currentCount}件，共{count}件
        </Text>
      </View>
      <View style={styles.card}>
        <RatingProgressTrack {...progress} />
        <View style={[look.row, styles.foot]}>
          <Text style={[look.text, look.grow]}>
            {hasIncentived ? '已获得' : '评完所有单品即可获得'}
            <Text style={look.red}>{amount}</Text>
            {hasIncentived ? '元奖励' : '元奖励金'}
          </Text>
          {!hasIncentived && count > currentCount && (
            <Button
              title={currentCount ? '继续评价' : '开始评价'}
              style={styles.button}
              onPress={rating}
            />
          )}
        </View>
      </View>
    </View>
  );
}

function RatingProgressTrack({ count, currentCount, hasIncentived }: Progress) {
  // With 4 garments and 2 rated, the points lie at 12.5, 37.5, 62.5 and 87.5 percent and filled is
  // 37.5, so the coloured line ends at the centre of the second point. At 4 of 4 it runs to 100,
  // past the last point.
  const { filled, points } = getProgressTrack(count, currentCount);
  // The envelope opens by the reward flag and not by the counts, so a full track can still end in
  // a closed one.
  const envelope = hasIncentived
    ? require('@/assets/images/rating/envelope_open.svg')
    : require('@/assets/images/rating/envelope.svg');

  // The last point is drawn as the envelope instead of a dot. Its left edge is set in percent, and
  // a negative margin of half its width (4 of 8 for dots, 10 of 20 for the envelope) brings the
  // centre onto the point; change width and margin together.
  return (
    <View style={styles.track}>
      <View style={styles.line}>
        <View style={[styles.line, styles.reached, { width: `${filled}%` }]} />
      </View>
      {points.map(({ at, isReached }, place) =>
        place === count - 1 ? (
          <AppImage key={at} source={envelope} style={[styles.envelope, { left: `${at}%` }]} />
        ) : (
          <View key={at} style={[styles.dot, isReached && styles.reached, { left: `${at}%` }]} />
        ),
      )}
    </View>
  );
}

const PALE = '#f8d9d1';

const styles = StyleSheet.create({
  block: { paddingHorizontal: space.medium },
  ground: { position: 'absolute', top: 0, left: 0, right: 0, height: 112 },
  header: { height: 56, gap: 8 },
  gift: { width: 22, height: 22 },
  offer: { fontSize: 15, fontWeight: '600', color: colors.white },
  amount: { fontSize: 22 },
  count: { fontSize: fontSize.small, color: colors.white },
  card: {
    gap: 8,
    padding: space.medium,
    borderRadius: radius.large,
    backgroundColor: colors.white,
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.08)',
  },
  track: { height: 25, justifyContent: 'center' },
  line: { height: 2, backgroundColor: PALE },
  dot: {
    position: 'absolute',
    width: 8,
    height: 8,
    marginLeft: -4,
    borderRadius: 4,
    backgroundColor: PALE,
  },
  reached: { backgroundColor: colors.accent },
  envelope: { position: 'absolute', width: 20, height: 25, marginLeft: -10 },
  foot: { minHeight: 32 },
  button: { minWidth: 0, height: 32, paddingHorizontal: 14, borderRadius: 16 },
});
