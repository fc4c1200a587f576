import { useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { clip } from '@/platform/views/clip';
import { colors, fontSize, radius, space } from '../theme';
import { Touchable } from '../ui/buttons/Touchable';
import { Text } from '../ui/text/Text';
import { type Frame, type GuideTarget, useTargetFrame } from './guideTargets';

/** Between what it points at and the edge of the light, and between that and the note. */
const MARGIN = 6;
const GAP = 12;
const NOTE_WIDTH = 280;
/** Keeps the note on the screen beside a target that fills it. */
const LEAST_ROOM = 170;
/** Wide enough to dim the rest of any window. */
const SHADE = 1500;

interface Props {
  /** They stay bright, as one. Without any on the screen the note stands in the middle. */
  targets: readonly GuideTarget[];
  /** What the note leaves free, if that is more. */
  around?: readonly GuideTarget[];
  title: string;
  text?: string;
  /** What a tap does. */
  action: string;
  onPress(): void;
}

/** Dims the window but for what it explains, with a note beside that. A tap anywhere will do. */
export function Spotlight({ targets, around = targets, title, text, ...props }: Props) {
  const layer = useRef<View>(null);
  const frame = useTargetFrame(layer, targets);
  const free = useTargetFrame(layer, around);
  const window = useWindowDimensions();

  return (
    <View ref={layer} collapsable={false} style={[StyleSheet.absoluteFill, clip]}>
      <Touchable
        activeOpacity={1}
        aria-label={props.action}
        style={[StyleSheet.absoluteFill, !frame && styles.dim]}
        onPress={props.onPress}
      >
        {frame && <View style={[styles.shade, getLight(frame)]} />}
        {free !== undefined && (
          <View style={[styles.note, free && placeBeside(free, window)]}>
            <Text style={styles.title}>{title}</Text>
            {!!text && <Text style={styles.text}>{text}</Text>}
            <Text style={styles.action}>{props.action}</Text>
          </View>
        )}
      </Touchable>
    </View>
  );
}

const getLight = ({ x, y, width, height }: Frame) => ({
  left: x - MARGIN - SHADE,
  top: y - MARGIN - SHADE,
  width: width + 2 * (MARGIN + SHADE),
  height: height + 2 * (MARGIN + SHADE),
});

function placeBeside(frame: Frame, window: { width: number; height: number }) {
  const above = frame.y;
  const below = window.height - frame.y - frame.height;
  const left = frame.x + frame.width / 2 - NOTE_WIDTH / 2;
  const most = window.height - LEAST_ROOM;
  return {
    position: 'absolute',
    left: Math.max(space.medium, Math.min(left, window.width - NOTE_WIDTH - space.medium)),
    ...(above > below
      ? { bottom: Math.min(window.height - above + MARGIN + GAP, most) }
      : { top: Math.min(window.height - below + MARGIN + GAP, most) }),
  } as const;
}

const styles = StyleSheet.create({
  dim: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.dim },
  // Its border is the shade, and its inside the light.
  shade: {
    position: 'absolute',
    borderWidth: SHADE,
    borderRadius: SHADE + radius.large,
    borderColor: colors.dim,
  },
  note: {
    width: NOTE_WIDTH,
    padding: space.medium,
    alignItems: 'center',
    gap: 6,
    borderRadius: radius.large,
    backgroundColor: colors.white,
  },
  title: { fontSize: fontSize.large, fontWeight: '700', color: colors.text, textAlign: 'center' },
  text: { fontSize: 13, lineHeight: 19, color: colors.textSoft, textAlign: 'center' },
  action: { marginTop: 6, fontSize: fontSize.body, fontWeight: '700', color: colors.accent },
});
