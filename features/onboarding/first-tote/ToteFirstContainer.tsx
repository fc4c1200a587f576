import { StyleSheet } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { colors } from '@/common/theme';
import { SafeAreaView } from '@/common/ui/edges/SafeAreaView';
import { useBackKey } from '@/common/useBackKey';
import { getFirstToteRoute } from '@/features/totes/kit/getFirstToteRoute';
import { ToteStyling } from '@/features/totes/kit/ToteStyling';
import { rootStores } from '@/stores';

export default function ToteFirstContainer({ navigation }: ScreenProps<'ToteFirst'>) {
  useBackKey(() => true);

  const start = () => {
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
