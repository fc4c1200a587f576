/*
 * Draws one photo at its place in the row and binds it to a zoom that the pager owns. The zoom's
 * animated values move the picture without a new drawing, and the page in turn tells the zoom the
 * picture's shape, which limits the panning.
 */
import { memo, useEffect } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { AppImage } from '../ui/pictures/AppImage';
import type { ViewerPhoto } from './ViewerPhoto';
import { fitInto, type Size, type Zoom } from './Zoom';

interface Props {
  photo: ViewerPhoto;
  zoom: Zoom;
  frame: Size;
  left: number;
  isCurrent: boolean;
}

export const ZoomablePage = memo(function ZoomablePage(props: Props) {
  const { photo, zoom, frame, left, isCurrent } = props;
  const { url, placeholderUrl, aspectRatio, resizeMode = 'contain', unCompress } = photo;

  // A glide breaks off when its page is removed, and the page may come back.
  useEffect(() => zoom.hold(), [zoom]);

  useEffect(() => {
    if (aspectRatio) zoom.aspectRatio = aspectRatio;
  }, [zoom, aspectRatio]);

  // A "cover" picture fills its page, so its own shape sets no limit. A contained one of 3000 by
  // 2000 gives 1.5.
  function onLoad({ width, height }: Size) {
    if (!aspectRatio && resizeMode === 'contain') zoom.aspectRatio = width / height;
  }

  // The shifts stand before the scale, so they count in points of the frame and don't grow with
  // the zoom.
  const transform = [
    { translateX: zoom.x.value },
    { translateY: zoom.y.value },
    { scale: zoom.scale.value },
  ];

  return (
    <View collapsable={false} aria-hidden={!isCurrent} style={[styles.page, frame, { left }]}>
      <Animated.View style={{ transform }}>
        <AppImage
          source={{ uri: url }}
          defaultSource={{ uri: placeholderUrl }}
          resizeMode={resizeMode}
          unCompress={unCompress}
          isPhoto
          isEnlarged={isCurrent}
          style={fitInto(frame, aspectRatio)}
          onLoad={onLoad}
        />
      </Animated.View>
    </View>
  );
});

const styles = StyleSheet.create({
  page: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
});
