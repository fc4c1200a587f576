import { reloadAppAsync } from 'expo';
import { Dimensions } from 'react-native';
import { keyValueStorage } from '@/platform/device/keyValueStorage';
import { goOnAfterErrors } from './errors/goOnAfterErrors';

const KEY = 'restartedFor';
/** A window takes its size in steps. */
const REST_MS = 500;
const LEAST_BETWEEN_MS = 10_000;

/**
 * In half a screen Android may tell the width of the whole one first, at each start: never in a circle.
 * She may also fold her phone back at once, to another width.
 */
async function restartFor(width: number) {
  const now = Date.now();
  const [last, at = 0] = ((await keyValueStorage.getItem(KEY)) ?? '').split(' ').map(Number);
  if (last === width && now >= at && now < at + LEAST_BETWEEN_MS) return;
  await keyValueStorage.setItem(KEY, `${width} ${now}`);
  await reloadAppAsync();
}

/** On a phone the native shell starts the root component, and the navigator hears the back key. */
export function startInHost(_rootComponent: string) {
  // A developer sees them on the screen.
  if (!__DEV__) goOnAfterErrors();

  const { width } = Dimensions.get('window');
  let resting: ReturnType<typeof setTimeout> | undefined;
  Dimensions.addEventListener('change', ({ window }) => {
    clearTimeout(resting);
    // A film may turn the window for a while.
    const isUpright = window.width < window.height;
    // All lengths are scaled once, to the window's width: she has folded the phone, or changed its display size.
    if (isUpright && window.width !== width) {
      resting = setTimeout(() => restartFor(window.width).catch(() => {}), REST_MS);
    }
  });
}
