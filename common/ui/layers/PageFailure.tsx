import { StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '../../theme';
import { Button } from '../buttons/Button';
import { AppImage } from '../pictures/AppImage';
import { Text } from '../text/Text';

/** Covers a page that didn't load. Without `onRetry` the address itself is at fault. */
export function PageFailure({ onRetry }: { onRetry?: () => void }) {
  return (
    <View style={[StyleSheet.absoluteFill, styles.cover]}>
      <AppImage source={require('@/assets/images/alert/page_failed.svg')} style={styles.picture} />
      <Text style={styles.title}>页面暂时无法打开</Text>
      <Text style={styles.hint}>{onRetry ? '请检查网络后再试一次' : '链接可能已经失效'}</Text>
      {onRetry && <Button title="重新加载" onPress={onRetry} />}
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {
    paddingBottom: 80,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  picture: { width: 120, height: 120 },
  title: { marginTop: space.large, fontSize: fontSize.large, color: colors.text },
  hint: {
    marginTop: space.small,
    marginBottom: space.large,
    fontSize: fontSize.body,
    color: colors.textFaint,
  },
});
