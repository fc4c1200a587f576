/*
 * Draws a small speech bubble over the button that it shares a parent with. PhotoIncentiveBubble
 * is the same bubble plus an analytics event for its appearance. Neither takes up room in the
 * layout, so the row of buttons has to leave space above itself.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { colors } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';

interface Props {
  text: string | null;
}

/** Names a reward, above the button that earns it. */
export function IncentiveBubble({ text }: Props) {
  // An empty text counts as no text, so no empty bubble appears.
  if (!text) return null;
  return (
    <View style={styles.place}>
      <Text numberOfLines={1} style={styles.text}>
        {text}
      </Text>
      <View style={styles.tip} />
    </View>
  );
}

export function PhotoIncentiveBubble({ text }: Props) {
  useEffect(() => {
    // The empty dependency list sends this once for each mount; a later change of the text doesn't
    // send it again.
    AnalyticsTracker.onEvent({ id: 'photos_appearance', attributes: { column: '衣箱页晒单按钮' } });
  }, []);
  return <IncentiveBubble text={text} />;
}

/**
 * Shared by the text's background and the tip, which must match to look like one shape.
 */
const WASH = '#fde8e2';

/**
 * `bottom: '100%'` sets the bubble on the parent's upper edge, and the negative sides let it be 48
 * wider than the button. Touches pass through it. The tip is a triangle made of borders: no bottom
 * border, transparent sides and a coloured top.
 */
const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    bottom: '100%',
    left: -24,
    right: -24,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  text: {
    paddingHorizontal: 7,
    overflow: 'hidden',
    borderRadius: 9,
    fontSize: 10,
    lineHeight: 18,
    color: colors.accent,
    backgroundColor: WASH,
  },
  tip: { borderWidth: 4, borderBottomWidth: 0, borderColor: 'transparent', borderTopColor: WASH },
});
