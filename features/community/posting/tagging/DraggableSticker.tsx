/*
 * Draws one sticker on a photo and lets her drag it by its dot or its label; a tap on the dot
 * turns it round. Touches move a spot in points, which is kept on the photo at each step. When a
 * drag or a turn ends, the spot is changed into anchors, fractions of the photo, and handed to the
 * owner.
 */
import noop from 'lodash/noop';
import { type PropsWithChildren, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { followTouches } from '@/common/gestures/followTouches';
import { PulseDot } from '@/common/photoViewer/PulseDot';
import { useDragSurface } from '@/platform/gestures/useDragSurface';
import { useLatest } from '@/platform/useLatest';
import { StickerLabel } from '../../photos/stickers/StickerLabel';
import { DOT_RADIUS, type Size } from '../../photos/stickers/stickerRules';
import type { DraftSticker } from '../DraftPhoto';
import { keepInBounds, measureTitle, type Spot, toAnchors, turnRound } from './taggingRules';

interface Props {
  /** Of the drawn photo. */
  contentSize: Size;
  /** Its place is read once. */
  sticker: DraftSticker;
  updateSticker(sticker: DraftSticker): void;
}

/** Keeps its own place, so that a drag redraws nothing else, and reports where it is let go. */
export function DraggableSticker({ contentSize: photo, sticker, updateSticker }: Props) {
  // The touch handlers are made once, so they need this to reach the newest callback.
  const report = useLatest(updateSticker);
  const [title] = useState(() => measureTitle(sticker, photo.width));
  const [spot, setSpot] = useState<Spot>({
    x: sticker.anchor_x * photo.width,
    y: sticker.anchor_y * photo.height,
    pointsLeft: sticker.degree > 0,
  });

  // The handlers outlive renders and would see only the first spot, so the current one is mirrored
  // in `shown`.
  const [touches] = useState(() => {
    let shown = spot;
    /** Where it would be without bounds. */
    let free = { x: 0, y: 0 };

    function show(next: Spot) {
      shown = next;
      setSpot(next);
    }
    function settle(next: Spot) {
      show(next);
      report.current({ ...toAnchors(next, photo), product: sticker.product });
    }
    const follow = (onTap: () => void) =>
      followTouches({
        onTouch() {
          // A new touch starts from what is seen and forgets how far the last drag went beyond a
          // bound.
          free = shown;
        },
        onMove({ by }) {
          // Steps add up without bounds, so the sticker stays under the finger. From x 20 a drag
          // of -30 gives -10, shown at 10; 15 back gives 5, still shown at 10.
          free = { x: free.x + by.x, y: free.y + by.y };
          show(keepInBounds({ ...shown, ...free }, photo, title.length));
        },
        onRelease: () => settle(keepInBounds(shown, photo, title.length)),
        onTap,
      });

    return {
      dot: follow(() => settle(turnRound(shown, photo, title.length))),
      label: follow(noop),
    };
  });

  const { x, y, pointsLeft } = spot;
  // A sticker that points left is fixed by its right end, so its label grows leftward while the
  // dot stays on the spot.
  const side = pointsLeft
    ? [styles.leftward, { right: photo.width - x - DOT_RADIUS }]
    : { left: x };

  return (
    <View style={[styles.sticker, side, { top: y }]}>
      <Handle {...touches.dot} testID="sticker-dot" style={styles.dot}>
        <PulseDot />
      </Handle>
      <Handle {...touches.label} testID="sticker-label">
        <StickerLabel
          title={sticker.product.title}
          titleWidth={title.width}
          pointsLeft={pointsLeft}
        />
      </Handle>
    </View>
  );
}

/**
 * The outer view must be the one touched, so its content takes no touches. It isn't collapsable,
 * as a native view has to remain to receive them.
 */
function Handle({ children, ...props }: PropsWithChildren<ViewProps>) {
  return (
    <View {...props} {...useDragSurface(noop)} collapsable={false}>
      <View style={styles.untouched}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  sticker: { position: 'absolute', flexDirection: 'row', alignItems: 'center' },
  leftward: { flexDirection: 'row-reverse' },
  // A larger target for the finger, in the same room.
  dot: { zIndex: 1, margin: -6, padding: 6 },
  untouched: { pointerEvents: 'none' },
});
