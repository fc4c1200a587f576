/*
 * Puts a line of text above a short video that plays without sound, over and over, and takes no
 * input.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { VideoPlayer } from '@/platform/views/VideoPlayer';

/** What she watches while her clothes are being chosen. */
export function StylingClip({ text, clip }: { text: string; clip: number }) {
  return (
    <View style={styles.block}>
      <Text style={styles.text}>{text}</Text>
      <VideoPlayer source={clip} muted repeat resizeMode="cover" style={styles.clip} />
    </View>
  );
}

/**
 * The clip has a fixed box, and "cover" fills it by cutting off what does not fit, so another
 * shape of video loses its edges.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 28 },
  text: {
    width: 160,
    fontSize: fontSize.body,
    lineHeight: 24,
    color: colors.text,
    textAlign: 'center',
  },
  clip: { width: scaleSize(217), height: scaleSize(60) },
});
