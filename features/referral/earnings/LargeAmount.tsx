/*
 * Shows one amount, given in fen and formatted by formatFen, as a large figure with a caption and
 * generous space above and below.
 */
import { StyleSheet, View } from 'react-native';
import { formatFen } from '@/common/yuan';
import type { Maybe } from '@/stores/records';
import { Figure } from '../parts/Figure';

export function LargeAmount({ fen, caption }: { fen: Maybe<number>; caption: string }) {
  return (
    <View style={styles.block}>
      <Figure value={formatFen(fen)} size={40} caption={caption} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingTop: 56, paddingBottom: 48 },
});
