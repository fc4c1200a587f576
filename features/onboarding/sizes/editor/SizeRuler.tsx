import type { IObservableValue } from 'mobx';
import { Observer } from 'mobx-react';
import { memo, useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, fontSize, radius } from '@/common/theme';
import { DESIGN_WIDTH, scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { useMomentumEnd } from '@/platform/gestures/useMomentumEnd';
import { useSidewaysInput } from '@/platform/gestures/useSidewaysInput';
import { offsetOfValue, POINTS_PER_CM, valueAtOffset } from './measureRules';

const STRIP_WIDTH = scaleSize(DESIGN_WIDTH) - 136;
const TICK_CELL_WIDTH = 30;

interface Props {
  range: readonly number[];
  /** What stands under the mark. One outside the range stays until she moves the strip. */
  value: IObservableValue<number>;
  /** When she lets go, and again when the strip comes to rest. */
  onRest(): void;
  /** While a save is sent or waits for a sign-in: the value stays, and a gliding strip with it. */
  isHeld: boolean;
}

export function SizeRuler({ range, value, onRest, isHeld }: Props) {
  const strip = useRef<ScrollView>(null);
  // Neither the opening scroll is hers, nor what is left of a glide that was held: they change nothing.
  const hasMoved = useRef(false);
  const place = (animated: boolean) =>
    strip.current?.scrollTo({ x: offsetOfValue(range, value.get()), animated });
  const report = () => (hasMoved.current ? onRest() : place(false));
  const hold = useEffectEvent(() => {
    report();
    hasMoved.current = false;
    place(false);
  });
  useEffect(() => {
    if (isHeld) hold();
  }, [isHeld]);

  const input = useSidewaysInput(strip, {
    step: POINTS_PER_CM,
    isEnabled: !isHeld,
    onMove() {
      hasMoved.current = true;
    },
  });
  const scrolling = useMomentumEnd(report, ({ nativeEvent }) => {
    // It may have glided on before it was stopped.
    if (isHeld) place(false);
    else if (hasMoved.current) value.set(valueAtOffset(range, nativeEvent.contentOffset.x));
  });

  return (
    <View style={styles.ruler}>
      <Observer>
        {() => (
          <Text testID="ruler-value" style={styles.value}>
            {value.get()}
            <Text style={styles.unit}>cm</Text>
          </Text>
        )}
      </Observer>
      <View style={styles.frame}>
        <ScrollView
          ref={strip}
          testID="ruler"
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.strip}
          {...input}
          {...scrolling}
          onScrollEndDrag={report}
          onContentSizeChange={() => place(true)}
        >
          <Scale range={range} />
        </ScrollView>
        <View style={styles.mark} />
      </View>
    </View>
  );
}

/** Half a strip of room at each end lets the first and the last value reach the mark. */
const Scale = memo(({ range }: Pick<Props, 'range'>) => (
  <View style={{ width: STRIP_WIDTH + POINTS_PER_CM * (range.length - 1) }}>
    {range
      .filter((value) => value % 2 === 0)
      .map((value) => (
        <View key={value} style={[styles.cell, { marginLeft: offsetOfValue(range, value) }]}>
          <View style={[styles.tick, value % 10 === 0 && styles.longTick]} />
          {value % 10 === 0 && <Text style={styles.label}>{value}</Text>}
        </View>
      ))}
  </View>
));

const styles = StyleSheet.create({
  ruler: { alignItems: 'center', gap: 10 },
  value: {
    fontSize: 36,
    lineHeight: 44,
    fontWeight: '600',
    fontVariant: ['tabular-nums'],
    color: colors.text,
  },
  unit: { fontSize: fontSize.body, fontWeight: '400', color: colors.textSoft },
  frame: {
    paddingHorizontal: 20,
    alignItems: 'center',
    borderRadius: radius.large,
    backgroundColor: colors.wash,
  },
  strip: { width: STRIP_WIDTH, height: 68, outlineColor: '#f8cfc4' },
  cell: {
    position: 'absolute',
    left: (STRIP_WIDTH - TICK_CELL_WIDTH) / 2,
    width: TICK_CELL_WIDTH,
    alignItems: 'center',
  },
  tick: { width: 1, height: 10, backgroundColor: '#c4c4c4' },
  longTick: { height: 18, backgroundColor: colors.textFaint },
  label: { marginTop: 18, fontSize: fontSize.small, color: colors.textFaint },
  mark: {
    position: 'absolute',
    width: 2,
    height: 32,
    backgroundColor: colors.accent,
    pointerEvents: 'none',
  },
});
