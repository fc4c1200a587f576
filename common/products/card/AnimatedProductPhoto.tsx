/*
 * Lays a moving sequence of a product's pictures over its photo, with a video mark that pulses
 * until the sequence ends. `pickAnimationPictures` decides whether there is anything to play and
 * which of the three sequences plays it. When that sequence reports its end, `isFinished` stops
 * the pulse, while the sequence and the mark stay mounted.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { clip } from '@/platform/views/clip';
import type { CardPhoto, CardProduct } from '@/stores/product/CardProduct';
import { AppImage } from '../../ui/pictures/AppImage';
import type { CellSize } from '../list/ListItem';
import { glide } from './glide';
import { One, Three, Two } from './photoSequences';
import { pickAnimationPictures } from './pickAnimationPictures';

const VIDEO_MARK = require('@/assets/images/product_list/video_mark.svg');
const PULSE_MS = 3000;
const SEQUENCES = { One, Two, Three };

export interface AnimatedProductPhotoProps {
  data: readonly Pick<CardPhoto, 'giant_url'>[];
  category: CardProduct['category'];
  style: CellSize;
  /** The slot badge has the corner, so the video mark moves under it. */
  showToteSlot?: boolean;
}

/** Lies over a product's first picture and plays the others once, if it has the right ones. */
export function AnimatedProductPhoto(props: AnimatedProductPhotoProps) {
  // Chosen once, at mount: later changes of `data` or `category` don't swap the pictures in the
  // middle of a sequence.
  const [choice] = useState(() => pickAnimationPictures(props.data, props.category));
  const [isFinished, setFinished] = useState(false);
  if (!choice) return null;

  const Sequence = SEQUENCES[choice.kind];
  return (
    <View testID="playing-photo" style={[StyleSheet.absoluteFill, clip]}>
      <Sequence data={choice.addresses} style={props.style} onFinished={() => setFinished(true)} />
      <VideoMark pulses={!isFinished} isLow={props.showToteSlot} />
    </View>
  );
}

function VideoMark({ pulses, isLow }: { pulses: boolean; isLow?: boolean }) {
  const [phase] = useState(() => new Animated.Value(0));

  // When `pulses` turns false, or the mark unmounts, the cleanup ends a loop that would otherwise
  // run on without end.
  useEffect(() => {
    if (!pulses) return;
    const pulse = Animated.loop(glide(phase, 1, PULSE_MS));
    pulse.start();
    return () => pulse.stop();
  }, [pulses, phase]);

  // Both ends of the phase give full opacity, so the jump from 1 back to 0 between rounds can't be
  // seen. At phase 0.25 the opacity is 0.65.
  const opacity = phase.interpolate({ inputRange: [0, 0.5, 1], outputRange: [1, 0.3, 1] });
  return (
    <Animated.View style={[styles.mark, isLow && styles.low, { opacity }]}>
      <AppImage source={VIDEO_MARK} description="" style={styles.icon} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  mark: { position: 'absolute', left: 5, top: 10, width: 30, height: 30, alignItems: 'center' },
  low: { left: 8, top: 28, alignItems: 'flex-start' },
  icon: { width: 18, height: 12 },
});
