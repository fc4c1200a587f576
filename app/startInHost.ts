import { reloadAppAsync } from 'expo';
import { Dimensions } from 'react-native';
import { goOnAfterErrors } from './errors/goOnAfterErrors';

/** On a phone the native shell starts the root component, and the navigator hears the back key. */
export function startInHost(_rootComponent: string) {
  // A developer sees them on the screen.
  if (!__DEV__) goOnAfterErrors();

  const { width } = Dimensions.get('window');
  Dimensions.addEventListener('change', ({ window }) => {
    // A film may turn the window for a while.
    const isUpright = window.width < window.height;
    // All lengths are scaled once, to the window's width: she has folded the phone, or changed its display size.
    if (isUpright && window.width !== width) reloadAppAsync();
  });
}
