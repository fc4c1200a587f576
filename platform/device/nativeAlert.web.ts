/*
 * Records each alert with `standIns`, then hands its text to the alert queue.
 */
import { standIns } from '../sdk/standIns';
import { alertQueue } from './alertQueue';
import type { NativeAlert } from './nativeAlert.types';

export const nativeAlert: NativeAlert = {
  show(text) {
    standIns.record('nativeAlert', 'show', [text]);
    alertQueue.add(text);
  },
};
