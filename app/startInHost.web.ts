import { CommonActions } from '@react-navigation/native';
import { flushSync } from 'react-dom';
import { AppRegistry } from 'react-native';
import { callbackErrors } from '@/api/callbackErrors';
import { isAllAsked } from '@/api/whenQuiet';
import { navigationRef } from '@/common/navigation/navigationRef';
import { backKey } from '@/platform/device/backKey';
import { dragByMouse } from '@/platform/gestures/dragByMouse';

declare global {
  interface Window {
    /** Lets a test or a developer reach any screen by its route. */
    openRoute(name: string, params?: object): void;
    currentRoute(): string | undefined;
    isAllAsked(): boolean;
    workbench(): Promise<typeof import('./workbench/workbench.web').workbench>;
  }
}

/** Does in a browser what the native shell does on a phone. */
export function startInHost(rootComponent: string) {
  // The oldest listener, so panels, modals and screens get the key first.
  backKey.listen(() => {
    if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
    navigationRef.goBack();
    return true;
  });
  // As uncaught errors: a developer sees them in the console, and a journey fails on them.
  callbackErrors.listen((error) => reportError(error));
  window.openRoute = (name, params) => navigationRef.dispatch(CommonActions.navigate(name, params));
  window.currentRoute = () => navigationRef.getCurrentRoute()?.name;
  window.isAllAsked = isAllAsked;
  window.workbench = async () => (await import('./workbench/workbench.web')).workbench;

  dragByMouse();

  // The toolkit's types know only the phone's numeric root tag.
  const rootTag = document.getElementById('root') as never;
  // At once, effects included, so that the saved state is drawn before the browser paints anything.
  flushSync(() => AppRegistry.runApplication(rootComponent, { rootTag, initialProps: {} }));
}
