import { StyleSheet } from 'react-native';
import { AppImage } from '@/common/ui/pictures/AppImage';

export const WarningSign = () => (
  <AppImage
    source={require('@/assets/images/referral/warning.svg')}
    description="注意"
    style={styles.sign}
  />
);

const styles = StyleSheet.create({
  sign: { width: 14, height: 14 },
});
