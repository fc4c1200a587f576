import { device } from '@/platform/device/device';
import { initJVerification } from './initJVerification';

export function didFinishLaunching() {
  // On Android no SDK may start before the user agreement is accepted, which then starts this one.
  if (device.os === 'ios') initJVerification();
}
