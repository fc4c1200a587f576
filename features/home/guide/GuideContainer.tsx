import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { rootStores } from '@/stores';
import { GuideBackground } from './GuideBackground';
import { GuideContent } from './GuideContent';
import { showUserAgreement } from './showUserAgreement';
import { useGuideSignIn } from './useGuideSignIn';

/** The first screen, until she signs in or skips the persona questions. */
function GuideContainer({ navigation }: ScreenProps<'Guide'>) {
  const { appStore, currentCustomerStore } = rootStores;
  const isFocused = useIsFocused();
  const signIn = useGuideSignIn();

  useEffect(() => {
    if (isFocused) showUserAgreement(navigation);
  }, [isFocused, navigation]);

  const ifAgreed = (action: () => void) => async () => {
    // Whoever was signed in already has gone on to the home.
    if ((await showUserAgreement(navigation)) && !appStore.isGuided) action();
  };

  return (
    <View style={styles.screen}>
      <GuideBackground isInFront={isFocused && !currentCustomerStore.loginModalVisible} />
      <GuideContent
        onEnter={ifAgreed(() => navigation.navigate('UserPersona'))}
        onSignIn={ifAgreed(signIn)}
      />
    </View>
  );
}

export default observer(GuideContainer);

const styles = StyleSheet.create({
  // The wall in the film's picture, which comes a moment later.
  screen: { flex: 1, overflow: 'hidden', backgroundColor: '#77312b' },
});
