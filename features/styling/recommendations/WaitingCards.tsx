/*
 * Holds the place of the card and its two buttons with grey shapes while the recommendations load,
 * and reports itself as a progress bar to screen readers.
 */
import { StyleSheet, View } from 'react-native';
import { space } from '@/common/theme';
import { GreyShape } from '@/common/ui/layers/GreyShape';

/** Where the picked garments will lie, until they are known. */
export const WaitingCards = () => (
  <View role="progressbar" aria-label="加载中" style={styles.page}>
    <GreyShape style={styles.card} />
    <View style={styles.buttons}>
      <GreyShape style={styles.button} />
      <GreyShape style={styles.button} />
    </View>
  </View>
);

/**
 * The centres of the buttons lie 64 + 58 = 122 apart, the width of one picture in
 * RecommendLikeButtons.
 */
const styles = StyleSheet.create({
  page: { flex: 1, gap: space.medium, paddingTop: 20, paddingHorizontal: 20 },
  card: { flex: 1 },
  buttons: { height: 92, flexDirection: 'row', justifyContent: 'center', gap: 58 },
  button: { width: 64, height: 64, borderRadius: 32 },
});
