import { AppState as NativeAppState } from 'react-native';
import type { AppState, AppStatus } from './appState.types';

// The toolkit says "unknown" or nothing until its first report, which is while the app opens.
const toStatus = (state: unknown): AppStatus =>
  state === 'inactive' || state === 'background' ? state : 'active';

export const appState: AppState = {
  current: () => toStatus(NativeAppState.currentState),
  listen(listener) {
    const subscription = NativeAppState.addEventListener('change', (state) =>
      listener(toStatus(state)),
    );
    return () => subscription.remove();
  },
};
