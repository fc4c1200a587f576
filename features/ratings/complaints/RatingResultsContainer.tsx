/*
 * Confirms that a complaint was submitted and shows the two texts of its result, which arrive
 * ready in the route params. The button and the back key both go to the top of the stack.
 */
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { colors, space } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { NavigationBar, SafeAreaView } from '@/common/ui/NavigationBar';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';
import { useBackKey } from '@/common/useBackKey';
import { look } from '../parts/look';

export default function RatingResultsContainer({
  navigation,
  route,
}: ScreenProps<'RatingResults'>) {
  // The result may be null or missing. Both texts are then undefined and render as nothing, while
  // the heading still reports success.
  const { main_text, quality_issue_text } = route.params.feedback_result ?? {};
  // Without this the back key would be left to its usual step, back to the complaint that has just
  // been sent.
  useBackKey(navigation.popToTop);

  return (
    <SafeAreaView style={styles.screen}>
      <NavigationBar title="商品投诉" />
      <View style={styles.body}>
        <AppImage source={require('@/assets/images/rating/result.svg')} style={styles.picture} />
        <Text style={look.question}>提交成功</Text>
        <Text style={[look.text, look.centred]}>
          {main_text}
          {'\n'}
          {quality_issue_text}
        </Text>
        <Button isOutlined title="返回衣箱" style={styles.button} onPress={navigation.popToTop} />
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  body: { alignItems: 'center', gap: space.medium, paddingTop: 48, paddingHorizontal: 32 },
  picture: { width: 152, height: 160 },
  button: { width: 200, marginTop: space.large },
});
