/*
 * Shows the salutation, fading it in on mount and shifting it up by 4 as the feed scrolls, in the
 * colour that TwoTone hands down.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { fontSize } from '@/common/theme';
import { fadeTo } from '@/common/ui/motion/fadeTo';
import { Text } from '@/common/ui/text/Text';
import { useScrollEffect } from '../../feed/feedHooks';
import { TwoTone } from '../../feed/TwoTone';

export function GreetingTitle({ text }: { text: string }) {
  const [opacity] = useState(() => new Animated.Value(0));
  const translateY = useScrollEffect([0, -4]);

  // The animated value stays the same for the component's life, so a new text, as when the hour
  // changes, replaces the old without another fade.
  useEffect(() => fadeTo(opacity, 1, 1000), [opacity]);

  return (
    <Animated.View style={{ opacity, transform: [{ translateY }] }}>
      <TwoTone>
        {(color) => (
          <Text numberOfLines={1} style={[styles.title, { color }]}>
            {text}
          </Text>
        )}
      </TwoTone>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: fontSize.large, lineHeight: 20, fontWeight: '700' },
});
