/*
 * Gives fixed answers for a browser, whatever device it runs on.
 */
import type { Device } from './device.types';

export const device: Device = {
  os: 'web',
  serviceOS: 'android',
  brand: '',
  isPad: false,
};
