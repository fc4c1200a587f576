import { StyleSheet } from 'react-native';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';

/** Floats over a list while a reply to one of her posts is unread. */
export function CustomerPhotoTrend({ onClick }: { onClick(): void }) {
  return (
    <Touchable aria-label="你的晒单有新动态" style={styles.float} onPress={onClick}>
      <AppImage source={require('@/assets/images/community/trend.webp')} style={styles.strip} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  float: { position: 'absolute', left: scaleSize(15), bottom: 11 },
  strip: { width: scaleSize(345), height: scaleSize(50) },
});
