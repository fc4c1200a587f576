/*
 * Styles strings by their index alone, so a sentence that begins with a highlight needs an empty
 * piece in front.
 */
import { StyleSheet } from 'react-native';
import { colors } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';

/** Inside a `Text`. Every second piece stands out. */
export const Highlights = ({ pieces }: { pieces: readonly string[] }) =>
  pieces.map((piece, place) => (
    <Text key={place} style={place % 2 === 1 && styles.highlight}>
      {piece}
    </Text>
  ));

const styles = StyleSheet.create({
  highlight: { fontWeight: '600', color: colors.accent },
});
