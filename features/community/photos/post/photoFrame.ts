import { Dimensions } from 'react-native';

export const FRAME_MARGIN = 15;

/** The size at which a post's photos show, and at which they are tagged. */
export function getPhotoFrame() {
  const width = Dimensions.get('window').width - 2 * FRAME_MARGIN;
  return { width, height: (width * 4) / 3 };
}
