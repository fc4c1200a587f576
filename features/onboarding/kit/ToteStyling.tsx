/*
 * A plain screen block: a title, a line of explanation, a picture and a button, centred in a
 * column. It holds no state and leaves what follows to its caller, since a press on the button
 * does nothing here but run `setInformation`.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';

/** Invites her to create her first tote. */
export function ToteStyling({ setInformation }: { setInformation(): void }) {
  // The hook renders the block again when the window changes, so its height stays current. It is
  // 150 less than the window's: 650 in a window of 800.
  const { height } = useWindowDimensions();
  return (
    <View style={[styles.block, { height: height - 150 }]}>
      <Text style={styles.title}>创建你的第一个衣箱</Text>
      <Text style={styles.note}>根据你的身材和偏好为你智能推荐衣箱服饰</Text>
      <AppImage
        source={require('@/assets/images/tote_tab/first_tote.webp')}
        resizeMode="contain"
        style={styles.picture}
      />
      <Button title="立即开始" onPress={setInformation} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 22, fontWeight: '700', letterSpacing: 1, color: colors.text },
  note: { marginTop: 12, fontSize: fontSize.body, color: colors.textFaint },
  picture: { width: scaleSize(264), height: scaleSize(226), marginTop: 32, marginBottom: 40 },
});
