import noop from 'lodash/noop';
import { observer, useLocalObservable } from 'mobx-react';
import { useEffect, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { whenQuiet } from '@/api/whenQuiet';
import { guideTarget } from '@/common/guides/guideTargets';
import { BehindModals } from '@/common/ui/layers/ModalView';
import { NativeAlertHost } from '@/common/ui/layers/NativeAlertHost';
import { touchWatch } from '@/common/unasked/touches';
import { fetchNewVersion } from '@/common/version/fetchNewVersion';
import { splash } from '@/platform/device/splash';
import { keepTaps } from '@/platform/gestures/keepTaps';
import { clip } from '@/platform/views/clip';
import { rootStores } from '@/stores';
import { session } from '@/stores/customer/session';
import { LaunchScreen } from './LaunchScreen';
import { ModalHost } from './layers/ModalHost';
import { PanelHost } from './layers/PanelHost';
import { PickerHost } from './layers/PickerHost';
import { SignInHost } from './layers/SignInHost';
import { ToastLayer } from './layers/ToastLayer';
import { NavigationRoot } from './navigation/NavigationRoot';
import { readLastVisit } from './restart';
import { activate } from './startUp/activate';
import { rehydrate } from './startUp/rehydrate';

/** Shows the launch picture until the saved state and the session are known, then the app. */
export const AppContainer = observer(() => {
  const { appStore } = rootStores;
  // Observable state, set from a layout effect: where storage answers at once, as in a browser,
  // the app is then drawn before anything else was painted, instead of after a flash.
  const startUp = useLocalObservable(() => ({
    isReady: false,
    isFirstActivated: false,
  }));
  const { isReady, isFirstActivated } = startUp;

  useLayoutEffect(() => {
    // Whatever goes wrong on the way, the app opens: the launch picture must not stay.
    const whenKnown = readLastVisit(rehydrate()).catch(noop);
    whenQuiet('on other screens', fetchNewVersion);
    activate()
      .then((isFirst) => {
        startUp.isFirstActivated = isFirst;
      })
      .finally(async () => {
        await whenKnown;
        startUp.isReady = true;
      });
  }, [startUp]);

  useEffect(() => {
    if (isReady) splash.hide();
  }, [isReady]);

  if (!isReady) return <LaunchScreen />;

  // Each layer brings its own place in the pile: see `layers` in the theme.
  return (
    <View {...guideTarget('app')} {...touchWatch} {...keepTaps} style={styles.app}>
      <BehindModals>
        <NavigationRoot
          // Another's screens are built anew.
          key={session.person}
          isGuided={appStore.isGuided}
          isFirstActivated={isFirstActivated}
        />
      </BehindModals>
      <SignInHost />
      <ToastLayer />
      <ModalHost />
      <PanelHost />
      <PickerHost />
      <NativeAlertHost />
    </View>
  );
});

const styles = StyleSheet.create({
  app: { flex: 1, ...clip },
});
