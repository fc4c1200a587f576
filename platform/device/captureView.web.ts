import type { CaptureView } from './captureView.types';

export const captureView: CaptureView = async (view) => {
  // Its page renderer is large, so it is fetched at the first capture.
  const { captureRef } = await import('react-native-view-shot');
  return captureRef(view, { result: 'data-uri' });
};
