/*
 * Describes the phone once, as the module loads; whatever isn't iOS counts as Android here.
 */
import { Platform } from 'react-native';
import type { Device } from './device.types';

const os = Platform.OS === 'ios' ? 'ios' : 'android';
const isPad = Platform.OS === 'ios' && Platform.isPad;

export const device: Device = {
  os,
  serviceOS: os,
  brand: Platform.OS === 'android' ? Platform.constants.Brand : 'Apple',
  isPad,
};
