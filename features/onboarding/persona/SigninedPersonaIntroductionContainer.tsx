/*
 * Introduces the persona questions with one picture and a button that opens them. How they open
 * depends on `completed`: they either replace this screen or lie on top of it. In the second case
 * they get a callback that closes this screen too.
 */
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { colors } from '@/common/theme';
import { GradientButton } from '@/common/ui/buttons/GradientButton';
import { SafeAreaView } from '@/common/ui/edges/SafeAreaView';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { useBackKey } from '@/common/useBackKey';

export default function SigninedPersonaIntroductionContainer({
  navigation,
  route,
}: ScreenProps<'SigninedPersonaIntroduction'>) {
  useBackKey(() => {});

  const start = () => {
    // Replaced, so that going back from the questions doesn't lead here.
    if (!route.params?.completed) return navigation.replace('UserPersona');
    navigation.navigate('UserPersona', {
      completed: true,
      // The questions close themselves before they call this, so `goBack` here takes away the
      // introduction that lay beneath them.
      completeOnboarding() {
        route.params?.completeOnboarding?.();
        navigation.goBack();
      },
    });
  };

  return (
    <SafeAreaView style={styles.screen}>
      <AppImage
        source={require('@/assets/images/persona/introduction.webp')}
        description="回答几个小问题，定制你的专属衣橱"
        resizeMode="contain"
        style={styles.picture}
      />
      <GradientButton title="开启我的专属衣橱" style={styles.button} onPress={start} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', backgroundColor: colors.white },
  picture: { flex: 1, width: scaleSize(320) },
  button: { width: scaleSize(280), marginBottom: 64 },
});
