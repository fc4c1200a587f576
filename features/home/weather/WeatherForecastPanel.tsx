/*
 * Draws the stored city and forecast: a heading with today's summary, a row of day columns, and a
 * chart laid over them. Columns and both series come from the same list, so an index means the
 * same day in each. The panel only reads the store; a wish for another city goes out through a
 * callback.
 */
import { observer } from 'mobx-react';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Line } from '@/common/ui/Line';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { touchSlop } from '@/platform/gestures/touchSlop';
import { rootStores } from '@/stores';
import { COLUMN_WIDTH, ForecastDay, getDayLook } from './ForecastDay';
import { getTodaySummary } from './getTodaySummary';
import { LineChart } from './LineChart';

interface Props {
  onClickChangeCity(): void;
  /** Runs when it goes away, in whichever way. */
  onHiddenPanel(): void;
}

/** Yesterday, today and the days after, with a chart of their temperatures. */
export const WeatherForecastPanel = observer(({ onClickChangeCity, onHiddenPanel }: Props) => {
  // Both are read while drawing, so the observer redraws the panel when the store gets another
  // city or forecast.
  const { currentWeatherCity, forecast } = rootStores.citiesStore;
  const summary = getTodaySummary(forecast);
  // The effect has no dependencies, so its cleanup waits for the panel to go and then calls the
  // latest callback. As a dependency, each new callback would report the panel as hidden while it
  // still stands.
  const onGone = useEffectEvent(onHiddenPanel);
  useEffect(() => () => onGone(), []);

  // The chart comes after the columns and so lies over them. With columns 50 wide it begins at 25,
  // and its steps of 50 lead to 75 and 125, the middles of the next two. Its labels use the
  // columns' text look, so yesterday's temperatures are pale and today's bold.
  return (
    <View testID="forecast">
      <View style={styles.pointer} />
      <View style={styles.top}>
        <Line at="bottom" />
        <Text numberOfLines={1} style={styles.city}>
          {currentWeatherCity?.name}
        </Text>
        <Touchable {...touchSlop(12)} style={styles.change} onPress={onClickChangeCity}>
          <Text style={styles.changeText}>更改</Text>
        </Touchable>
        <Text numberOfLines={1} style={styles.today}>
          {summary && `今天 ${summary}`}
        </Text>
      </View>
      <View style={styles.days}>
        {forecast.map((day, index) => (
          <ForecastDay key={index} day={day} index={index} />
        ))}
        <LineChart
          data={[
            { color: '#7dcbef', data: forecast.map((day) => day.temp_night) },
            { color: '#fed02b', data: forecast.map((day) => day.temp_day) },
          ]}
          gap={COLUMN_WIDTH}
          style={styles.chart}
          customValueRenderer={(index, { y }) => <Text style={getDayLook(index)}>{y}°</Text>}
        />
      </View>
    </View>
  );
});

/**
 * The pointer has no content: its white bottom border between two transparent side borders forms a
 * triangle 16 wide and 8 high, and the negative top lifts it above the panel. The city's width is
 * limited to leave room for the button and the summary beside it.
 */
const styles = StyleSheet.create({
  pointer: {
    position: 'absolute',
    top: -8,
    right: 50,
    borderBottomWidth: 8,
    borderLeftWidth: 8,
    borderRightWidth: 8,
    borderColor: 'transparent',
    borderBottomColor: colors.white,
  },
  top: {
    height: 50,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    paddingBottom: StyleSheet.hairlineWidth,
  },
  city: {
    maxWidth: scaleSize(375) - 235,
    fontSize: fontSize.large,
    fontWeight: '700',
    color: colors.text,
  },
  change: {
    marginLeft: 8,
    paddingHorizontal: 9,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: '#cccccc',
  },
  changeText: { fontSize: 10, lineHeight: 18, color: colors.textSoft },
  today: { flex: 1, marginLeft: 24, fontSize: fontSize.small, color: colors.textSoft },
  days: { flexDirection: 'row', overflow: 'hidden' },
  chart: { position: 'absolute', left: COLUMN_WIDTH / 2, bottom: scaleSize(18) },
});
