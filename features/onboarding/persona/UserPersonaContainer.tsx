import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { UnderConstruction } from '@/common/placeholder/ScreenPlaceholder';
import { colors } from '@/common/theme';
import { BarButtonItem, NavigationBar, SafeAreaView } from '@/common/ui/NavigationBar';
import { rootStores } from '@/stores';

function UserPersonaContainer({ navigation }: ScreenProps<'UserPersona'>) {
  const { appStore, modalStore } = rootStores;
  const skip = () => {
    // The guide's stack needs no closing: the main stack takes its place.
    if (appStore.isGuided) navigation.popToTop();
    appStore.isGuided = true;
    modalStore.currentRoute = 'Home';
  };

  return (
    <SafeAreaView edges={['top']} style={styles.screen}>
      <NavigationBar
        hasBottomLine={false}
        leftBarButtonItem={<BarButtonItem buttonType="back" onPress={navigation.goBack} />}
        rightBarButtonItem={<BarButtonItem title="跳过" onPress={skip} />}
      />
      <UnderConstruction />
    </SafeAreaView>
  );
}

export default observer(UserPersonaContainer);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
});
