/*
 * Fills the whole screen with one bundled picture over a black background; it takes no props and
 * keeps no state.
 */
import { StyleSheet, View } from 'react-native';
import { AppImage } from '@/common/ui/pictures/AppImage';

export function LaunchScreen() {
  return (
    <View style={styles.screen}>
      <AppImage source={require('@/assets/images/launch_screen.svg')} style={styles.picture} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: '100%', height: '100%', backgroundColor: 'black' },
});
