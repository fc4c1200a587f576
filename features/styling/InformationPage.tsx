/*
 * Provides a plain full-screen page for a message, and builds the service error page on it. The
 * frame brings the bar and the centring, while the page inside supplies only its content.
 */
import { useNavigation } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { BarButtonItem, NavigationBar, SafeAreaView } from '@/common/ui/NavigationBar';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';

/** A white page with a close button, and its content in the middle. */
export function InformationPage({ children }: PropsWithChildren) {
  const navigation = useNavigation();
  return (
    <SafeAreaView style={styles.screen}>
      <NavigationBar
        hasBottomLine={false}
        leftBarButtonItem={<BarButtonItem buttonType="close" onPress={navigation.goBack} />}
      />
      <View style={styles.middle}>{children}</View>
    </SafeAreaView>
  );
}

/**
 * Offers two ways out that do the same: the close button from the frame and the button under the
 * message both go back one screen. It takes no props, so it shows the same text whatever failed.
 */
export function ServiceErrorPage() {
  const navigation = useNavigation();
  return (
    <InformationPage>
      <AppImage
        source={require('@/assets/images/styling/service_error.svg')}
        style={styles.picture}
      />
      <Text style={styles.message}>抱歉，服务错误...</Text>
      <Button title="返回" onPress={navigation.goBack} />
    </InformationPage>
  );
}

/**
 * The bottom padding of 44 shifts the centred content up by half of that, 22.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: 44 },
  picture: { width: 180, height: 214 },
  message: { marginBottom: space.large, fontSize: fontSize.body, color: colors.textSoft },
});
