/*
 * Centres a spinner in the space that its parent gives; flex: 1 makes it take that space.
 */
import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/common/ui/Spinner';

export function CentredSpinner() {
  return (
    <View style={styles.middle}>
      <Spinner />
    </View>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
