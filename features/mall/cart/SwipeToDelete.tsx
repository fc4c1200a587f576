/*
 * Lets a row be dragged left to uncover a delete button, which lies under the row's right edge.
 * The drag moves an animated value directly, without a render for each step. On release the row
 * glides fully open or shut, and isOpen then sets where the next drag starts and whether the
 * button works. For the length of a drag the surrounding list is held still.
 */
import clamp from 'lodash/clamp';
import { type PropsWithChildren, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Motion } from '@/common/gestures/Motion';
import { colors, fontSize } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';
import { useSidewaysDrag } from '@/platform/gestures/useSidewaysDrag';

const ACTION_WIDTH = 74;
/**
 * The row moves half as far as the finger, so uncovering all 74 takes a drag of 148.
 */
const FRICTION = 2;
/**
 * Measured on the row, not the finger: a shut row stays open after a drag of more than 80 to the
 * left.
 */
const STAYS_OPEN_FROM = 40;

type Props = PropsWithChildren<{
  /** Keeps the list still until the returned function runs: an iPhone's would move with her finger. */
  holdList(): () => void;
  onDelete(): void;
}>;

/** A row that uncovers "删除" when it is swiped to the left. */
export function SwipeToDelete({ holdList, onDelete, children }: Props) {
  const [shift] = useState(() => new Motion(0));
  const [isOpen, setIsOpen] = useState(false);
  const [isHeld, setIsHeld] = useState(false);
  // The release function is the effect's cleanup, so it also runs if the row disappears in the
  // middle of a drag.
  useEffect(() => (isHeld ? holdList() : undefined), [isHeld, holdList]);

  // An open row starts from -74: dragged 60 to the right it stands at -44, and 44 is still enough
  // to stay open.
  const shiftAt = (distance: number) =>
    clamp((isOpen ? -ACTION_WIDTH : 0) + distance / FRICTION, -ACTION_WIDTH, 0);

  function settle(staysOpen: boolean) {
    setIsOpen(staysOpen);
    shift.glideTo(staysOpen ? -ACTION_WIDTH : 0, 200);
  }

  const drag = useSidewaysDrag({
    onStart: () => setIsHeld(true),
    onMove: (distance) => shift.set(shiftAt(distance)),
    onEnd(distance) {
      setIsHeld(false);
      settle(-shiftAt(distance) > STAYS_OPEN_FROM);
    },
  });
  // The button starts 50 to the right and arrives at its place as the row opens.
  const lag = shift.value.interpolate({ inputRange: [-ACTION_WIDTH, 0], outputRange: [0, 50] });

  return (
    <View {...drag} style={styles.frame}>
      <Animated.View
        aria-hidden={!isOpen}
        style={[styles.action, { transform: [{ translateX: lag }] }]}
      >
        <Touchable
          disabled={!isOpen}
          style={styles.button}
          onPress={() => {
            // Shuts the row first, so it isn't left open if the line stays.
            settle(false);
            onDelete();
          }}
        >
          <Text style={styles.title}>删除</Text>
        </Touchable>
      </Animated.View>
      <Animated.View style={{ transform: [{ translateX: shift.value }] }}>{children}</Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', backgroundColor: colors.white },
  action: { position: 'absolute', top: 1, right: 0, bottom: 1, width: ACTION_WIDTH },
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.accent,
  },
  title: { fontSize: fontSize.body, color: colors.white },
});
