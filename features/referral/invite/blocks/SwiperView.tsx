/*
 * Runs a one-line ticker through other customers' successful invitations. All entries are stacked
 * in a column behind a window one row high, and a timer moves the column up by a row at each turn.
 * The position lives in an Animated.Value and the index in the effect, so a turn changes no React
 * state.
 */
import { memo, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { colors } from '@/common/theme';
import { fadeTo } from '@/common/ui/motion/fadeTo';
import { Avatar } from '@/common/ui/pictures/Avatar';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { priceText } from '@/common/yuan';
import type { Maybe } from '@/stores/records';
import type { SuccessReferral } from '../../records';
import { getTickerName } from './getTickerName';

/**
 * The time between two turns, which includes the movement itself.
 */
const TURN_MS = 2500;
/**
 * The window, each row and the step of a turn must have this same height, or the entries would
 * stop between two rows.
 */
const ROW_HEIGHT = scaleSize(35);

/** The ticker of what others have earned. It turns without being drawn again. */
export const SwiperView = memo(
  ({ successReferrals }: { successReferrals: Maybe<readonly SuccessReferral[]> }) => {
    const count = successReferrals?.length ?? 0;
    // The initialiser function makes the value once, and it then stays the same object for the
    // life of the component.
    const [translateY] = useState(() => new Animated.Value(0));

    // Restarts from the first row when the number of entries changes, and the cleanup stops the
    // old timer, so two never run together. A new list of the same length leaves the running timer
    // alone.
    useEffect(() => {
      if (count === 0) return;
      let index = 0;
      translateY.setValue(0);
      const timer = setInterval(() => {
        // With 3 entries the column stands at 0, -1 and -2 rows, then the index wraps to 0 and the
        // column jumps back without rolling through them all. With 1 entry the index is 0 at each
        // turn, so nothing moves.
        index = (index + 1) % count;
        if (index === 0) translateY.setValue(0);
        else fadeTo(translateY, -index * ROW_HEIGHT);
      }, TURN_MS);
      return () => clearInterval(timer);
    }, [count, translateY]);

    // Its place is kept until the answer comes.
    if (successReferrals && count === 0) return null;
    return (
      <View style={styles.window}>
        <Animated.View style={{ transform: [{ translateY }] }}>
          {successReferrals?.map((entry, place) => (
            <View key={place} style={styles.row}>
              <Avatar url={entry.customer_avatar} size={scaleSize(24)} />
              <Text numberOfLines={1} style={styles.text}>
                {getTickerName(entry.customer_name)}成功邀请好友
                <Text style={styles.figure}>{entry.referral_count ?? 0}名</Text>
                {!!priceText(entry.time_cash_amount) && (
                  <>
                    ，获得<Text style={styles.figure}>{priceText(entry.time_cash_amount)}</Text>
                    奖励金
                  </>
                )}
              </Text>
            </View>
          ))}
        </Animated.View>
      </View>
    );
  },
);

const styles = StyleSheet.create({
  window: {
    width: scaleSize(298),
    height: ROW_HEIGHT,
    marginTop: 18,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    borderRadius: ROW_HEIGHT / 2,
    overflow: 'hidden',
  },
  row: {
    height: ROW_HEIGHT,
    paddingHorizontal: scaleSize(5),
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
  },
  text: { flex: 1, fontSize: scaleSize(11), color: colors.textSoft },
  figure: { color: colors.highlight },
});
