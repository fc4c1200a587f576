import { StyleSheet, View } from 'react-native';
import { radius } from '../theme';
import { Backdrop } from '../ui/layers/Backdrop';
import { Spinner } from '../ui/motion/Spinner';

/** For the modal layer. On a light card, as the dark spinner would be lost on the guide's film. */
export function SignInWaiting() {
  return (
    <Backdrop opacity={0.3}>
      <View style={styles.card}>
        <Spinner />
      </View>
    </Backdrop>
  );
}

const styles = StyleSheet.create({
  card: { padding: 20, borderRadius: radius.large, backgroundColor: 'rgba(255, 255, 255, 0.92)' },
});
