import { settings } from '@/platform/settings';
import { callbackErrors } from './callbackErrors';

export const NETWORK_MESSAGE = '网络异常，请稍后重试';

/** The message of a request that outlived its customer. A caller ends its wait and shows nothing. */
export const SIGNED_OUT_MESSAGE = '登录状态已变化，请重试';

/** The one text that a caller learns of a failed query or mutation. */
export function failureMessage(failure: unknown): string {
  if (typeof failure !== 'object' || failure === null) return '';
  return 'message' in failure && typeof failure.message === 'string' ? failure.message : '';
}

export function logFailure(failure: unknown) {
  // The local service also plays the production origin, so a development build is asked for too.
  if (process.env.NODE_ENV === 'development' || settings.webOrigin !== settings.productionOrigin) {
    console.warn('[gateway]', failure);
  }
}

/** Runs a callback. Its error is logged, as nobody is left to handle it. */
export function callSafely(callback: () => void) {
  try {
    callbackErrors.watch(callback);
  } catch (error) {
    logFailure(error);
  }
}
