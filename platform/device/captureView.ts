import type { CaptureView } from './captureView.types';

export const captureView: CaptureView = async (view) => {
  // The package throws while it loads when the shell lacks its native side; this way the call fails.
  const { captureRef } =
    require('react-native-view-shot') as typeof import('react-native-view-shot');
  const address = await captureRef(view);
  // iOS answers a bare path.
  return address.startsWith('/') ? `file://${address}` : address;
};
