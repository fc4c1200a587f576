/*
 * Draws a band that says the gift pack was received and counts down to its end. The timer splits
 * the time left into strings and hands them to a render function, which turns each part into a
 * white square followed by its unit.
 */
import { StyleSheet, View } from 'react-native';
import { colors, radius } from '@/common/theme';
import { CountDownTimer } from '@/common/ui/motion/CountDownTimer';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';

export function RecallCountdownBanner({ time }: { time: string | null }) {
  return (
    <AppImage
      source={require('@/assets/images/home/recall_band.svg')}
      resizeMode="stretch"
      description=""
      style={styles.banner}
    >
      <Text style={styles.text}>已领取回归礼包，</Text>
      <CountDownTimer
        time={time}
        renderTimeView={({ day, hours, minutes, seconds }) => (
          <>
            <Count digits={day} after=" 天" />
            <Count digits={hours} after=" :" />
            <Count digits={minutes} after=" :" />
            <Count digits={seconds} after=" 后结束" />
          </>
        )}
      />
    </AppImage>
  );
}

/**
 * Returns a fragment and so adds no box of its own. The space that opens `after` is part of the
 * text and sets it off from the square.
 */
function Count({ digits, after }: { digits: string; after: string }) {
  return (
    <>
      <View style={styles.square}>
        <Text style={styles.digits}>{digits}</Text>
      </View>
      <Text style={styles.text}>{after}</Text>
    </>
  );
}

/**
 * Touches pass through the band to what lies under it. The square is 20 by 20 for narrow digits,
 * by its minWidth and their lineHeight, and grows sideways for a longer number, such as 100 days.
 */
const styles = StyleSheet.create({
  banner: {
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  text: { fontSize: 13, color: colors.white },
  square: {
    minWidth: 20,
    marginLeft: 4,
    alignItems: 'center',
    borderRadius: radius.small,
    backgroundColor: colors.white,
  },
  digits: { fontSize: 12, lineHeight: 20, fontWeight: '700', color: colors.accent },
});
