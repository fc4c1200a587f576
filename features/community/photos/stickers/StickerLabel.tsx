import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';
import type { Maybe } from '@/stores/records';

interface Props {
  title: Maybe<string>;
  titleWidth: number;
  pointsLeft: boolean;
  delay?: number;
}

export const STICKER_HEIGHT = 24;

/** The line and the title beside a sticker's dot. They unfold when they appear. */
export function StickerLabel({ title, titleWidth, pointsLeft, delay = 0 }: Props) {
  const [line] = useState(() => new Animated.Value(0));
  const [pill] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const open = { toValue: 1, useNativeDriver: false };
    const entry = Animated.parallel([
      Animated.spring(line, { ...open, delay, tension: 50 }),
      Animated.timing(pill, { ...open, delay: delay + 200, duration: 240 }),
    ]);
    entry.start();
    return () => entry.stop();
  }, [line, pill, delay]);

  const maxWidth = pill.interpolate({ inputRange: [0, 1], outputRange: [0, titleWidth + 12] });

  return (
    <View style={[styles.label, pointsLeft ? styles.leftward : styles.rightward]}>
      <Animated.View style={[styles.line, { opacity: line }]} />
      <Animated.View style={[styles.pill, { maxWidth, opacity: pill }]}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  label: { alignItems: 'center' },
  // The line reaches into the dot's area.
  rightward: { flexDirection: 'row', marginLeft: -6 },
  leftward: { flexDirection: 'row-reverse', marginRight: -6 },
  line: { width: 12, height: 1, backgroundColor: colors.white },
  pill: {
    height: STICKER_HEIGHT,
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: STICKER_HEIGHT / 2,
    backgroundColor: 'rgba(0, 0, 0, 0.55)',
  },
  title: { marginHorizontal: 6, fontSize: fontSize.small, color: colors.white },
});
