/*
 * Shows `ToteStyling` and, when that calls back, sends her on to the route that her subscription
 * asks for.
 */
import { StyleSheet } from 'react-native';
import { getFirstToteRoute } from '@/common/links/getFirstToteRoute';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { colors } from '@/common/theme';
import { SafeAreaView } from '@/common/ui/edges/SafeAreaView';
import { useBackKey } from '@/common/useBackKey';
import { rootStores } from '@/stores';
import { ToteStyling } from '../kit/ToteStyling';

export default function ToteFirstContainer({ navigation }: ScreenProps<'ToteFirst'>) {
  // The back key is given a handler that does nothing, so the way on is through `start`.
  useBackKey(() => {});

  const start = () => {
    // The subscription is read at the time of the call, not when the screen was drawn. With a
    // route, `replace` takes this screen out of the stack, so she cannot come back to it. Without
    // one she goes to Totes.
    const route = getFirstToteRoute(rootStores.currentCustomerStore.subscription);
    if (route) navigation.replace(route);
    else navigation.navigate('Totes');
  };

  return (
    <SafeAreaView style={styles.screen}>
      <ToteStyling setInformation={start} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', backgroundColor: colors.white },
});
