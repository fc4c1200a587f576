import { Dimensions } from 'react-native';
import { getScaledSide } from '@/common/ui/getScaledSide';
import { device } from '@/platform/device/device';
import { goOnAfterErrors } from './errors/goOnAfterErrors';
import { restartFor } from './restart';

/** A window takes its size in steps. */
const REST_MS = 500;

/** On a phone the native shell starts the root component, and the navigator hears the back key. */
export function startInHost(_rootComponent: string) {
  // A developer sees them on the screen.
  if (!__DEV__) goOnAfterErrors();

  const side = getScaledSide(Dimensions.get('window'));
  let resting: ReturnType<typeof setTimeout> | undefined;
  Dimensions.addEventListener('change', ({ window }) => {
    clearTimeout(resting);
    const newSide = getScaledSide(window);
    // A film may turn an Android window for a while. An iPhone's shorter side stays the same then.
    const isTurned = device.os === 'android' && window.width >= window.height;
    // All lengths are scaled once: she has folded the phone, or changed its display size.
    if (!isTurned && newSide !== side) {
      resting = setTimeout(() => restartFor(newSide).catch(() => {}), REST_MS);
    }
  });
}
