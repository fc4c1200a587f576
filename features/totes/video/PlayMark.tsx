/*
 * Draws the play symbol at a scaled 48 by 48, as large as the spinner in `CoverVideo`, and leaves
 * presses to its wrapper.
 */
import { StyleSheet } from 'react-native';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';

export function PlayMark() {
  return (
    <AppImage
      source={require('@/assets/images/free_service/play.svg')}
      description=""
      style={styles.mark}
    />
  );
}

const styles = StyleSheet.create({
  mark: { width: scaleSize(48), height: scaleSize(48) },
});
