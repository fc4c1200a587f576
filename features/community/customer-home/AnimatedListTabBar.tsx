/*
 * Draws a row of tabs with a dot under the current one. Each tab reports its width when it is laid
 * out, and from these widths the bar works out where the dot belongs. The parent decides which tab
 * is current, and a press only tells it which one was asked for. The names and the dot share
 * useMoving, which turns each new target into a short animation.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Line } from '@/common/ui/Line';
import { useNativeDriver } from '@/common/ui/motion/fadeTo';
import { Text } from '@/common/ui/text/Text';
import type { HomeTab, ListType } from './homeTabs';

/**
 * Serves both as the bar's gap and in the sum for the dot, so the two stay equal.
 */
const GAP = 36;

const moveTo = (value: Animated.Value, toValue: number) =>
  Animated.timing(value, {
    toValue,
    duration: 200,
    easing: Easing.in(Easing.cubic),
    useNativeDriver,
  }).start();

interface Props {
  tabs: readonly HomeTab[];
  current: ListType | undefined;
  onPress(type: ListType): void;
}

export function AnimatedListTabBar({ tabs, current, onPress }: Props) {
  // Kept by key and not by place, so a width stays with its tab when the tabs change.
  const [widths, setWidths] = useState<Partial<Record<ListType, number>>>({});
  // Has to stay below useState, as React needs the same hooks on every render.
  if (tabs.length === 0) return null;

  const place = tabs.findIndex(({ key }) => key === current);
  // A tab not measured yet counts as 0, which also holds the dot back below.
  const known = tabs.map(({ key }) => widths[key] ?? 0);
  // With widths 60, 40 and 50 and the third tab current, this is 60 + 36 + 40 + 36 = 172, and the
  // dot's x becomes 172 + 25 = 197.
  const start = known.slice(0, place).reduce((sum, width) => sum + width + GAP, 0);

  return (
    <View role="tablist" style={styles.bar}>
      <Line at="bottom" />
      {tabs.map(({ key, name }) => (
        <Touchable
          key={key}
          role="tab"
          aria-selected={key === current}
          style={styles.tab}
          onPress={() => onPress(key)}
          onLayout={({ nativeEvent: { layout } }) => {
            // A browser reports no size for a screen that is covered.
            if (layout.width) setWidths((before) => ({ ...before, [key]: layout.width }));
          }}
        >
          <TabName name={name} isCurrent={key === current} />
        </Touchable>
      ))}
      {tabs.length > 1 && known.every(Boolean) && <Dot x={start + (known[place] ?? 0) / 2} />}
    </View>
  );
}

/** Starts at its first value, and moves to each later one. */
function useMoving(target: number) {
  // Made once, as a new value on each render would lose a move in progress.
  const [value] = useState(() => new Animated.Value(target));
  useEffect(() => moveTo(value, target), [value, target]);
  return value;
}

function TabName({ name, isCurrent }: { name: string; isCurrent: boolean }) {
  // A transform leaves the layout alone, so the growing name doesn't push its neighbours. The bold
  // style can change the width, and onLayout then reports it.
  const scale = useMoving(isCurrent ? 1.2 : 1);
  return (
    <Animated.View style={{ transform: [{ scale }] }}>
      <Text style={[styles.name, isCurrent && styles.currentName]}>{name}</Text>
    </Animated.View>
  );
}

function Dot({ x }: { x: number }) {
  // Mounts only once the widths are known, so it appears in its place instead of sliding there
  // from the left.
  return <Animated.View style={[styles.dot, { transform: [{ translateX: useMoving(x) }] }]} />;
}

const styles = StyleSheet.create({
  bar: {
    height: 54,
    paddingLeft: space.large,
    flexDirection: 'row',
    gap: GAP,
    paddingBottom: StyleSheet.hairlineWidth,
    backgroundColor: colors.white,
  },
  tab: { paddingTop: 14 },
  name: { fontSize: fontSize.body, lineHeight: 20, color: colors.textFaint },
  currentName: { fontWeight: '700', color: colors.text },
  dot: {
    position: 'absolute',
    top: 42,
    left: space.large,
    width: 4,
    height: 4,
    borderRadius: 2,
    backgroundColor: colors.accent,
  },
});
