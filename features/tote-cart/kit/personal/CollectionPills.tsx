/*
 * Draws a scrolling strip of tabs that its parent controls: a press only reports its place through
 * onSelect, and the highlight moves once current changes. Each tab records the centre of its own
 * layout, and an effect scrolls the strip by these centres.
 */
import { useEffect, useRef, useState } from 'react';
import { Dimensions, ScrollView, StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';
import type { ClosetCollection } from './getCollectionGroups';

interface Props {
  data: readonly ClosetCollection[];
  current: number;
  onSelect(place: number): void;
}

/** Names the collections of a carousel, and keeps the current one in the middle. */
export function CollectionPills({ data, current, onSelect }: Props) {
  const strip = useRef<ScrollView>(null);
  // One array for the life of the component, written by onLayout without a setter because a new
  // centre needs no render. Its identity never changes, so the effect runs again for a new current
  // but not for a new measurement.
  const [middles] = useState<number[]>([]);

  useEffect(() => {
    // Takes the strip to be as wide as the window. With a window of 400, a centre at 300 scrolls
    // to 100, while one at 120 gives -80 and is held at 0 below. A tab without a measurement
    // counts as 0, which leads to the start.
    const x = (middles[current] ?? 0) - Dimensions.get('window').width / 2;
    strip.current?.scrollTo({ x: Math.max(0, x) });
  }, [middles, current]);

  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.strip}
    >
      {data.map(({ title, sub_title }, place) => (
        <Touchable
          key={place}
          role="tab"
          aria-selected={place === current}
          style={styles.item}
          onLayout={({ nativeEvent: { layout } }) => {
            // A browser reports no size for a screen that is covered.
            if (layout.width > 0) middles[place] = layout.x + layout.width / 2;
          }}
          onPress={() => onSelect(place)}
        >
          {!!sub_title && <Text style={styles.title}>{title}</Text>}
          <View style={[styles.pill, place === current && styles.currentPill]}>
            <Text style={[styles.label, place === current && styles.currentLabel]}>
              {sub_title || title}
            </Text>
          </View>
        </Touchable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { paddingHorizontal: space.medium, alignItems: 'flex-end', gap: 4 },
  item: { paddingVertical: 10, alignItems: 'center', gap: 4 },
  title: { fontSize: fontSize.body, fontWeight: '600', color: colors.text },
  pill: { height: 24, paddingHorizontal: 10, justifyContent: 'center', borderRadius: 12 },
  currentPill: { backgroundColor: colors.accent },
  label: { fontSize: fontSize.small, color: colors.textFaint },
  currentLabel: { color: colors.white },
});
