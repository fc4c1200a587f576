import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useNativeDriver } from '@/common/ui/motion/fadeTo';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { useLatest } from '@/platform/useLatest';
import { getPagerPixelWidth } from './photos/pagerBox';

interface Corner {
  top: number;
  left: number;
}

interface Props {
  imageUrl: string;
  /** The side of the square at the start. */
  width: number;
  startIndex?: Corner;
  endIndex?: Corner;
  /** Doesn't run for a flight that is taken away early. */
  finishedAnimated?(): void;
}

const ORIGIN: Corner = { top: 0, left: 0 };
const MIDDLE_SIDE = 60;
const END_SIDE = 40;

/** The box keeps its size and is scaled about its middle, which needs no layout at each frame. */
function getMotion(progress: Animated.Value, props: Props) {
  const { width, startIndex = ORIGIN, endIndex = ORIGIN } = props;
  const over = (inputRange: number[], outputRange: number[]) =>
    progress.interpolate({ inputRange, outputRange });
  const along = (edge: keyof Corner) =>
    over([0, 1, 2], [startIndex[edge], 0, endIndex[edge] + (END_SIDE - width) / 2]);

  return {
    opacity: over([0, 1, 1.8, 2], [0, 1, 0.9, 0]),
    borderRadius: over([0, 0.6, 2], [0, width / 2, width / 2]),
    transform: [
      { translateX: along('left') },
      { translateY: along('top') },
      { scale: over([0, 1, 2], [1, MIDDLE_SIDE / width, END_SIDE / width]) },
    ],
  };
}

/** For the modal layer: a product's photo shrinks to a circle and flies to the cart button. */
export function AddToCartAnimated(props: Props) {
  const latest = useLatest(props);
  const [progress] = useState(() => new Animated.Value(0));
  const [motion] = useState(() => getMotion(progress, props));

  useEffect(() => {
    const flight = Animated.sequence([
      Animated.spring(progress, { toValue: 1, friction: 30, useNativeDriver }),
      Animated.timing(progress, { toValue: 2, duration: 300, useNativeDriver }),
    ]);
    flight.start(({ finished }) => finished && latest.current.finishedAnimated?.());
    return () => flight.stop();
  }, [progress, latest]);

  return (
    <Animated.View
      testID="flight"
      style={[styles.box, { width: props.width, height: props.width }, motion]}
    >
      <AppImage
        source={{ uri: props.imageUrl }}
        qWidth={getPagerPixelWidth()}
        description=""
        style={styles.picture}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: { position: 'absolute', top: 0, left: 0, overflow: 'hidden' },
  picture: { flex: 1 },
});
