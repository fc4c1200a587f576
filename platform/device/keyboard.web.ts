import { standIns } from '../sdk/standIns';
import type { Keyboard } from './keyboard.types';

const findFocused = () =>
  globalThis.document?.querySelector<HTMLElement>('input:focus, textarea:focus');

export const keyboard: Keyboard = {
  dismiss() {
    findFocused()?.blur();
  },
  getHeight: () => 0,
  isOpen: () => !!findFocused(),
  getFocusedField: () => null,
  // A browser makes room for its keyboard by itself, so these come only from `standIns.emit`.
  listen: (event, listener) => standIns.listen('keyboard', event, listener),
};
