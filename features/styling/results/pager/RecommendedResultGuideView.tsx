/*
 * Shows a looping picture of a swipe over the results, with a button to close it. The animation is
 * built once when the module loads. When the screen reports that it is ready, the hook hands an
 * offer to whenWelcome, and opening the offer sets the flag in the store that keeps it from being
 * chosen again.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Backdrop } from '@/common/ui/layers/Backdrop';
import { useCloseModal } from '@/common/ui/layers/useCloseModal';
import {
  ACCENT,
  disc,
  fill,
  fixed,
  line,
  moving,
  stage,
  stroke,
  WHITE,
} from '@/common/ui/motion/animationShapes';
import { Text } from '@/common/ui/text/Text';
import { whenWelcome } from '@/common/unasked/whenWelcome';
import { VectorAnimation } from '@/platform/views/VectorAnimation';
import { rootStores } from '@/stores';

const { layer, animation } = stage(220, 100);
/**
 * Each key begins with its frame: the shape rests until 20 and has arrived at 65.
 */
const sliding = (from: number, to: number, y: number) => moving([20, from, y, 0], [65, to, y, 0]);
/**
 * Both cards travel 104 to the left: the first from 110 to 6, the second from 214 to 110, so the
 * new one ends where the old one stood. Their fades overlap between frames 30 and 55.
 */
const card = (from: number, opacity: object) =>
  layer(
    [
      line([-44, -70], [44, -70], [44, 70], [-44, 70], [-44, -70]),
      line([-8, -44], [-10, -16], [-24, 34], [24, 34], [10, -16], [8, -44], [0, -36], [-8, -44]),
      stroke(WHITE, fixed(2)),
    ],
    { p: sliding(from, from - 104, 100), o: opacity },
  );
/**
 * It is fully there at frame 15, before the slide begins at 20, and fades from 70, after the slide
 * has ended.
 */
const fingertip = { p: sliding(160, 60, 160), o: moving([0, 0], [15, 100], [70, 100], [90, 0]) };

/** A fingertip pushes one card away and brings the next. */
const SWIPE = animation([
  layer([disc(22), fill(ACCENT)], fingertip),
  layer([disc(36), fill(WHITE)], fingertip),
  card(110, moving([20, 100], [55, 0])),
  card(214, moving([30, 0], [65, 100])),
]);

function offer() {
  const { guideStore, modalStore } = rootStores;
  return whenWelcome({
    kind: 'guide',
    place: 'RecommendedResult',
    // A function, so the flag is read when the choice is made and not when the offer is handed in.
    choose: () => !guideStore.recommendedResultGuide,
    open() {
      guideStore.recommendedResultGuide = true;
      modalStore.show(<RecommendedResultGuideView />);
    },
  });
}

/** Tells her once that the pages are swiped. */
export const useSwipeGuide = (isReady: boolean) =>
  useEffect(() => (isReady ? offer() : undefined), [isReady]);

function RecommendedResultGuideView() {
  const close = useCloseModal();
  return (
    <Backdrop opacity={0.75}>
      <VectorAnimation source={SWIPE} loop style={styles.picture} />
      <Text style={styles.line}>{'向左滑动 '}</Text>
      <Text style={styles.line}>查看更多为你定制的LOOK</Text>
      <Touchable style={styles.button} onPress={close}>
        <Text style={styles.line}>我知道了</Text>
      </Touchable>
    </Backdrop>
  );
}

const styles = StyleSheet.create({
  picture: { width: 220, height: 220 },
  line: { fontSize: fontSize.large, lineHeight: 26, color: colors.white },
  button: {
    marginTop: 32,
    paddingHorizontal: 36,
    paddingVertical: 8,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: colors.white,
  },
});
