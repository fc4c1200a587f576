/*
 * Notes each text in `standIns`, then adds it to `alertQueue`.
 */
import { alertQueue } from './alertQueue';
import type { NativeAlert } from './nativeAlert.types';
import { standIns } from './standIns';

export const nativeAlert: NativeAlert = {
  show(text) {
    standIns.record('nativeAlert', 'show', [text]);
    alertQueue.add(text);
  },
};
