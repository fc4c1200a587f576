import { Fragment, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { clip } from '@/platform/views/clip';
import { colors, fontSize, radius, space } from '../theme';
import { Touchable } from '../ui/buttons/Touchable';
import { Text } from '../ui/text/Text';
import type { NamedStep } from './getSteps';
import { type Frame, usePlaced } from './guideTargets';

/** Between what it points at and the edge of the light, and between that and the note. */
const MARGIN = 6;
const GAP = 12;
const NOTE_WIDTH = 280;
/** Keeps the note on the screen beside a target that fills it. */
const LEAST_ROOM = 170;

interface Props {
  /** Without any of its targets on the screen the note stands in the middle. */
  step: NamedStep;
  onPress(): void;
}

/** Dims the window but for what it explains, with a note beside that. A tap anywhere will do. */
export function Spotlight({ step, onPress }: Props) {
  const layer = useRef<View>(null);
  const placed = usePlaced(layer, step);
  const window = useWindowDimensions();

  return (
    <View ref={layer} collapsable={false} style={[StyleSheet.absoluteFill, clip]}>
      <Touchable
        activeOpacity={1}
        aria-label={step.action}
        style={[StyleSheet.absoluteFill, placed?.lights.length === 0 && styles.dim]}
        onPress={onPress}
      >
        {!!placed?.lights.length && <Shade lights={placed.lights} />}
        {placed && (
          <View style={[styles.note, placed.free && placeBeside(placed.free, window)]}>
            <Text style={styles.title}>{placed.step.title}</Text>
            {!!placed.step.text && <Text style={styles.text}>{placed.step.text}</Text>}
            <Text style={styles.action}>{placed.step.action}</Text>
          </View>
        )}
      </Touchable>
    </View>
  );
}

/**
 * Dims all around the lights, which lie below each other. A single border as wide as the window would do,
 * but iPhones draw a round border as a picture of twice its width: hundreds of megabytes.
 */
function Shade({ lights }: { lights: Frame[] }) {
  const frames = lights.map(({ x, y, width, height }) => ({
    top: y - MARGIN,
    left: x - MARGIN,
    width: width + 2 * MARGIN,
    height: height + 2 * MARGIN,
  }));
  const endOf = (frame?: (typeof frames)[number]) => (frame ? frame.top + frame.height : 0);
  return (
    <>
      {frames.map((frame, place) => {
        const { top, left, width, height } = frame;
        const before = endOf(frames[place - 1]);
        return (
          <Fragment key={place}>
            <View
              style={[
                styles.shade,
                styles.wide,
                { top: before, height: Math.max(0, top - before) },
              ]}
            />
            <View style={[styles.shade, { top, left: 0, width: Math.max(0, left), height }]} />
            <View style={[styles.shade, { top, right: 0, left: left + width, height }]} />
            <View style={[styles.light, frame]}>
              <View style={styles.corners} />
            </View>
          </Fragment>
        );
      })}
      <View style={[styles.shade, styles.wide, { top: endOf(frames.at(-1)), bottom: 0 }]} />
    </>
  );
}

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
  shade: { position: 'absolute', backgroundColor: colors.dim },
  wide: { right: 0, left: 0 },
  light: { position: 'absolute', ...clip },
  // A frame around the light, of which only the inner corners reach into it.
  corners: {
    position: 'absolute',
    inset: -radius.large,
    borderWidth: radius.large,
    borderRadius: 2 * radius.large,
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
