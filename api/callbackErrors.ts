type Listener = (error: unknown) => void;

const listeners = new Set<Listener>();

/**
 * What our own callbacks throw is caught, so that the app goes on, and then looks like a failed
 * request or like nothing at all. A listener learns of these errors, and of no failed request.
 */
export const callbackErrors = {
  /** Returns what ends the listening. */
  listen(listener: Listener) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },

  report(error: unknown) {
    for (const listener of listeners) listener(error);
  },

  /** Reports the callback's error and throws it on. */
  watch(callback: () => void) {
    try {
      callback();
    } catch (error) {
      callbackErrors.report(error);
      throw error;
    }
  },
};
