import { standIns } from '../sdk/standIns';
import type { AppState } from './appState.types';

export const appState: AppState = {
  current: () => (standIns.isAway || globalThis.document?.hidden ? 'background' : 'active'),

  listen(listener) {
    let told = appState.current();
    const tellChange = () => {
      if (appState.current() === told) return;
      told = appState.current();
      listener(told);
    };
    const stopListening = standIns.listen('appState', 'change', tellChange);
    globalThis.document?.addEventListener('visibilitychange', tellChange);
    return () => {
      stopListening();
      globalThis.document?.removeEventListener('visibilitychange', tellChange);
    };
  },
};
