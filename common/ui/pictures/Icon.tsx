/*
 * Draws the app's thin line signs by handing path strings to `LineDrawing`. `Icon` looks its path
 * up by name in a table whose keys also make up the type of the names it accepts, so a new entry
 * can be used at once and an unknown name fails to compile. The paths in the table share one grid,
 * while the share and search signs bring a path and a grid of their own.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { LineDrawing } from '@/platform/views/LineDrawing';
import { colors } from '../../theme';

const GRID = 24;
/**
 * A circle of radius 9.5 around 12,12, made of two half arcs because one arc can't end where it
 * starts. What is appended to it must begin with an absolute `M`.
 */
const RING = 'M2.5 12a9.5 9.5 0 1 0 19 0a9.5 9.5 0 1 0-19 0';

const paths = {
  'chevron-left': 'M16.5 2.5L7 12l9.5 9.5',
  'chevron-right': 'M7.5 2.5L17 12l-9.5 9.5',
  'chevron-up': 'M2.5 16.5L12 7l9.5 9.5',
  'chevron-down': 'M2.5 7.5L12 17l9.5-9.5',
  /** The small sign at the end of a row or link that leads on. */
  'arrow-forward': 'M9 6l6 6-6 6',
  'arrow-up': 'M7 14l5-5 5 5',
  'arrow-down': 'M7 10l5 5 5-5',
  'arrow-right': 'M4 12h16M14 6l6 6-6 6',
  sort: 'M8 9.5l4-4 4 4M8 14.5l4 4 4-4',
  close: 'M6 6l12 12M18 6L6 18',
  'close-circle': `${RING}M8.5 8.5l7 7M15.5 8.5l-7 7`,
  check: 'M4.5 12.5l5 5 10-11',
  'check-circle': `${RING}M7.5 12.3l3.2 3.2 5.8-6.5`,
  'question-circle': `${RING}M9.3 9.7a2.7 2.7 0 1 1 4 2.4q-1.3.7-1.3 1.9M12 17v.1`,
  'arrow-circle': `${RING}M10.5 8l4 4-4 4`,
  circle: RING,
  info: `${RING}M12 11v6M12 7.4v.2`,
  clock: `${RING}M12 6.5V12l4 2.5`,
  person:
    'M7.5 7.5a4.5 4.5 0 1 0 9 0a4.5 4.5 0 1 0-9 0M3.5 21.5c0-4.5 3.8-6.5 8.5-6.5s8.5 2 8.5 6.5',
  pin: 'M12 22c-5-4.5-7.5-8.5-7.5-12a7.5 7.5 0 0 1 15 0c0 3.5-2.5 7.5-7.5 12zM9.5 10a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0-5 0',
  lock: 'M5.5 10.5h13v10h-13zM8.5 10.5v-3a3.5 3.5 0 0 1 7 0v3M12 14.5v2',
  receipt:
    'M5 21V5q0-2 2-2h10q2 0 2 2v16l-2.8-2.2L13.4 21 12 19.8 10.6 21l-2.8-2.2zM8.5 8.5h7M8.5 13H13',
  plus: 'M12 5v14M5 12h14',
  minus: 'M5 12h14',
  trash: 'M3.5 6.5h17M9 6.5v-3h6v3M5.5 6.5l1 14h11l1-14M10 10.5v6M14 10.5v6',
};

export type IconName = keyof typeof paths;

interface Props {
  name: IconName;
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** A sign in thin lines. The control around it carries the label. */
export function Icon({ name, size = 20, color = colors.text, style }: Props) {
  // Large signs keep the line of the small ones, so that they look alike side by side.
  const lineWidth = Math.min(2, (1.4 * GRID) / size);
  // At size 20 the width is 1.68 and at 48 it is 0.7; scaled by size over grid, both come to 1.4.
  // Below size 16.8 the cap of 2 holds, and the line thins with the sign.
  const drawing = (
    <LineDrawing path={paths[name]} grid={GRID} size={size} color={color} lineWidth={lineWidth} />
  );
  return style ? <View style={style}>{drawing}</View> : drawing;
}

export function ShareIcon({ color = colors.text }: { color?: string }) {
  // The outline runs from 11,3 round the left and the bottom to 19,11, which leaves the upper
  // right corner open for the arrow.
  const box = 'M11 3H4a1 1 0 0 0-1 1v14a1 1 0 0 0 1 1h14a1 1 0 0 0 1-1v-7';
  const arrow = 'M15 3h4v4M18.132 3.354l-7.778 7.778';
  return <LineDrawing path={box + arrow} grid={22} size={22} color={color} lineWidth={1.5} />;
}

export function SearchIcon({ color = colors.textSoft }: { color?: string }) {
  // Two half arcs make a ring around 7,7, and the short stroke is its handle.
  const glass = 'M1 7a6 6 0 1 0 12 0A6 6 0 1 0 1 7M11.26 11.62l2.12 2.12';
  return <LineDrawing path={glass} grid={15} size={15} color={color} lineWidth={1.5} />;
}
