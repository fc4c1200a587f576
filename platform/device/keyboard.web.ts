import { standIns } from '../sdk/standIns';
import type { Keyboard } from './keyboard.types';

export const keyboard: Keyboard = {
  dismiss() {
    globalThis.document?.querySelector<HTMLElement>('input:focus, textarea:focus')?.blur();
  },
  getHeight: () => 0,
  getFocusedField: () => null,
  // A browser makes room for its keyboard by itself, so these come only from `standIns.emit`.
  listen: (event, listener) => standIns.listen('keyboard', event, listener),
};
