import { StyleSheet, View } from 'react-native';
import { Spinner } from './Spinner';

/** Fills a screen whose content hasn't come yet. */
export function PageSpinner({ size }: { size?: number }) {
  return (
    <View style={styles.page}>
      <Spinner size={size} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
