/*
 * Draws one day of the forecast as a column with label, condition and icon. The place in the list,
 * not the date, decides the look: 0 is yesterday, 1 is today, and later days show their date.
 * Width and text look are exported so that the chart over the columns can match them.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Line } from '@/common/ui/Line';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { formatDate } from '@/platform/clocks';
import type { Forecast } from '@/stores/app/CitiesStore';
import { CONDITION_DAY_DATAS, SUN } from './CONDITION_DAY_DATAS';
import { TODAY } from './getTodaySummary';

/**
 * Seven columns share the scaled width. The chart takes this as the distance between its points,
 * so both must change together.
 */
export const COLUMN_WIDTH = scaleSize(375) / 7;

/** Of all the texts in a day's column. */
export const getDayLook = (index: number) => [styles.text, [styles.yesterday, styles.today][index]];

export function ForecastDay({ day, index }: { day: Forecast; index: number }) {
  // From index 2 on the list has no label, and the date steps in, such as 08日 for the eighth.
  const label = ['昨天', '今天'][index] ?? formatDate(day.predict_date, 'DD日');

  return (
    <View style={[styles.column, index > TODAY && styles.divided]}>
      {index > TODAY && <Line at="right" color={colors.wash} />}
      {index === TODAY && (
        <LinearGradient colors={['#f3f3f3', colors.white]} style={StyleSheet.absoluteFill} />
      )}
      <Text style={getDayLook(index)}>{label}</Text>
      <Text numberOfLines={1} style={getDayLook(index)}>
        {day.condition_day}
      </Text>
      <AppImage
        source={CONDITION_DAY_DATAS.get(day.condition_day) ?? SUN}
        description=""
        style={styles.icon}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: {
    width: COLUMN_WIDTH,
    height: scaleSize(228, { minLock: true }),
    paddingTop: 14,
    alignItems: 'center',
    gap: 8,
  },
  divided: { paddingRight: StyleSheet.hairlineWidth },
  text: { fontSize: fontSize.small, color: colors.textSoft },
  yesterday: { color: '#cccccc' },
  today: { fontWeight: '700', color: colors.text },
  icon: { width: 32, height: 32 },
});
