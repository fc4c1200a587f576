/*
 * Keeps the number of the page on show and hands it to a pager together with the photos. A turn
 * comes back through `updateCurrentIndex`, and the changed state then moves the counter. Closing
 * hides the modal layer through the root store.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { rootStores } from '@/stores';
import { colors, fontSize, space } from '../theme';
import { useInsets } from '../ui/edges/useInsets';
import { Text } from '../ui/text/Text';
import type { ViewerPhoto } from './ViewerPhoto';
import { ZoomablePager } from './ZoomablePager';

interface Props {
  initialScrollIndex: number;
  photos: readonly ViewerPhoto[];
}

/** The content of the modal layer while photos show full screen. */
export function FullscreenImageViewer({ initialScrollIndex, photos }: Props) {
  // The start index is read at mounting only; a later change of the prop moves nothing. It counts
  // from 0, so index 2 of 5 photos shows as 3/5.
  const [photoIndex, setPhotoIndex] = useState(initialScrollIndex);
  const { bottom } = useInsets();

  return (
    <ZoomablePager
      photos={photos}
      photoIndex={photoIndex}
      updateCurrentIndex={setPhotoIndex}
      back={() => rootStores.modalStore.hide()}
    >
      {photos.length > 1 && (
        <Text style={[styles.counter, { bottom: bottom + space.large }]}>
          {`${photoIndex + 1}/${photos.length}`}
        </Text>
      )}
    </ZoomablePager>
  );
}

const styles = StyleSheet.create({
  counter: {
    position: 'absolute',
    alignSelf: 'center',
    paddingHorizontal: 12,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
    color: colors.white,
    fontSize: fontSize.body,
    lineHeight: 24,
    letterSpacing: 1,
    pointerEvents: 'none',
  },
});
