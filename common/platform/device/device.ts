import { brand } from 'expo-device';
import { Platform } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import type { Device } from './device.types';

/** No status bar is higher than this unless it has to clear a cut-out. */
const PLAIN_STATUS_BAR_HEIGHT = 24;

const os = Platform.OS === 'ios' ? 'ios' : 'android';
const isPad = Platform.OS === 'ios' && Platform.isPad;

export const device: Device = {
  os,
  serviceOS: os,
  brand: brand ?? '',
  isPad,
  hasNotch: !isPad && (initialWindowMetrics?.insets.top ?? 0) > PLAIN_STATUS_BAR_HEIGHT,
};
