type Listener = (error: unknown) => void;

const listeners = new Set<Listener>();

/**
 * An error in one of our own callbacks is caught, so that the app goes on; it then looks like a
 * failed request, or like nothing at all. Listeners hear of these errors, never of failed requests.
 */
export const callbackErrors = {
  /** Returns the function that ends the listening. */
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
