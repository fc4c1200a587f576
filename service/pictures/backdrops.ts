/**
 * Stages for figures that stand around x = 0, from y = 15 down to 284. Each is endless, and calm
 * above y = -40 and left of x = -150, where titles go.
 */

import { nth } from '../core/nth';
import { at, box, dot, oval, stroke, wash } from '../wardrobe/accessories/pen';
import { bothSides, times } from '../wardrobe/cloth/shapes';
import { darken, lighten, mix } from '../wardrobe/palette';
import { cloud, frond, gulls, pottedPlant, sprig } from './plants';

/**
 * One colour scheme for a whole stage. The stages derive their in-between tones from these five
 * with mix, lighten and darken, so a new scheme needs no further colours.
 */
export interface Tints {
  wall: string;
  /** The wall's colour, stronger. */
  deep: string;
  sun: string;
  leaves: string;
  /**
   * Blended with wall or deep wherever a stage here uses it, so birds, boat and branch stay soft
   * against the ground.
   */
  ink: string;
}

const TINTS: Tints[] = [
  { wall: '#f8ebe3', deep: '#e8c3b1', sun: '#eda583', leaves: '#9aaa8c', ink: '#5e342a' },
  { wall: '#e8eef2', deep: '#b9ccda', sun: '#f6dcae', leaves: '#8ba6a3', ink: '#2e4259' },
  { wall: '#f6eedf', deep: '#e3cca2', sun: '#e9ad72', leaves: '#a3a878', ink: '#57422a' },
  { wall: '#ebf0e6', deep: '#bfd0b8', sun: '#f5dfa8', leaves: '#7f9d80', ink: '#324a3b' },
  { wall: '#f0ebf3', deep: '#d0c3de', sun: '#f5cdb9', leaves: '#9ba5a6', ink: '#47385c' },
  { wall: '#faecec', deep: '#ebc2c4', sun: '#f7d7b2', leaves: '#a2b29b', ink: '#66323d' },
  { wall: '#e6f1ee', deep: '#afd1cb', sun: '#f4c39c', leaves: '#7ba596', ink: '#274c4a' },
];

/**
 * Fills everything from y downwards, 4000 wide around x = 0, so that even very wide pictures show
 * no edge.
 */
const below = (y: number, color: string) => box(-2000, y, 4000, 2000, color);
/**
 * A doorway on the floor line, y = 262. `half` is both half the width and the radius of the round
 * top: half 96 and top -18 give straight sides up to y = 78 and a semicircle that peaks at -18.
 */
const arch = (half: number, top: number, color: string) =>
  wash(`M${-half} 262V${top + half}a${half} ${half} 0 0 1 ${2 * half} 0V262Z`, color);
const floor = ({ wall, deep }: Tints) => below(262, mix(wall, deep, 0.55));

/**
 * Order makes the depth. The sun is centred near the rim of the big arch, which is drawn over it
 * and hides part of it. The two middle arches share the centre y = 78 with radii 96 and 88, which
 * leaves an even frame of 8. The floor then covers all feet, and the plant stands on top of it.
 */
const arches = (tints: Tints) =>
  bothSides(at(104, 0, arch(44, 70, mix(tints.wall, tints.deep, 0.5)))) +
  dot(-80, 22, 28, tints.sun) +
  arch(96, -18, lighten(tints.wall, 0.6)) +
  arch(88, -10, tints.deep) +
  floor(tints) +
  at(140, 276, pottedPlant(tints.leaves, lighten(tints.wall, 0.7)), 1.35);

/**
 * The glints are scattered by remainders, not at random, so the same variant gives the same
 * picture each time. Index 6 starts at x = -420 + 822 % 700 = -298 and y = 178 + 138 % 58 = 200,
 * and is 32 long. All start between y = 178 and 235, below the horizon at 168 and above the shore.
 * Foam and sand are the same wave, the sand 8 lower and 30 further left, so a white strip shows
 * between them.
 */
const sea = ({ wall, deep, sun, ink }: Tints) =>
  dot(20, 106, 104, mix(wall, sun, 0.3)) +
  dot(20, 106, 76, sun) +
  at(-104, 34, cloud('#fff')) +
  at(108, 22, gulls(mix(ink, wall, 0.4))) +
  below(168, mix(deep, '#c3dbe0', 0.7)) +
  stroke(
    times(
      26,
      (index) =>
        `M${-420 + ((index * 137) % 700)} ${178 + ((index * 23) % 58)}h${16 + (index % 4) * 8}`,
    ),
    '#ffffffa0',
    1,
  ) +
  at(
    132,
    167,
    wash('M0-4V-34L17-4ZM-2-4V-26L-12-4Z', '#fff') +
      wash('M-13-2H17L13 2H-9Z', mix(ink, wall, 0.4)),
  ) +
  wash(`M-1200 244${'q75-12 150 0t150 0'.repeat(8)}V900H-1200Z`, '#ffffff', 0.75) +
  wash(`M-1230 252${'q75-12 150 0t150 0'.repeat(8)}V900H-1230Z`, '#f1e3cb');

function city(tints: Tints) {
  const { wall, deep, sun } = tints;
  // The windows are dashed vertical lines, one column for every full 11 units of width: three on a
  // house of 36, four on one of 46. The walls reach y = 270, past the floor line, so the floor
  // drawn later hides their ends.
  const house = (x: number, top: number, width: number, color: string) =>
    box(x, top, width, 270 - top, color) +
    box(x + 7, top - 6, width - 14, 7, color) +
    stroke(
      times(Math.floor(width / 11), (index) => `M${x + 8 + index * 10} ${top + 12}V250`),
      lighten(color, 0.5),
      3.4,
      '7 8',
    );
  // Houses start every 50 units and are 36 and 46 wide in turn, which leaves gaps of 14 and 4. A
  // house therefore must not grow beyond 50.
  const row = (tops: number[], from: number, color: string) =>
    tops.map((top, index) => house(from + index * 50, top, 36 + (index % 2) * 10, color)).join('');
  return (
    dot(70, 44, 50, mix(wall, sun, 0.75)) +
    at(-70, 6, cloud('#fff'), 0.9) +
    row([120, 56, 88, 30, 96, 64, 110, 80], -142, mix(wall, deep, 0.5)) +
    row([176, 140, 160, 124, 170, 132, 156, 140], -122, deep) +
    floor(tints)
  );
}

/**
 * Two discs around one centre leave a ring 28 wide. The fronds are rooted at y = 270, so the
 * floor, drawn last, covers their lowest 8 units.
 */
const garden = (tints: Tints) =>
  dot(0, 122, 136, mix(tints.wall, tints.deep, 0.45)) +
  dot(0, 122, 108, lighten(tints.wall, 0.55)) +
  at(96, 270, frond(lighten(tints.leaves, 0.35)), 2.2, 12) +
  at(120, 270, frond(tints.leaves), 1.5, 34) +
  at(-84, 270, frond(lighten(tints.leaves, 0.25)), 1.6, -14) +
  floor(tints);

/**
 * The ridges run from far to near, and each is filled down to y = 900, so the next one only has to
 * cover its lower part.
 */
const hills = ({ wall, deep, sun, leaves, ink }: Tints) =>
  dot(64, 62, 58, sun) +
  at(-86, 44, cloud('#fff'), 1.1) +
  at(-40, -8, gulls(mix(ink, wall, 0.4))) +
  wash(
    'M-1200 220Q-400 170-220 190C-140 190-110 104-50 108S30 160 90 128S190 84 260 140T1200 170V900H-1200Z',
    mix(wall, deep, 0.55),
  ) +
  wash('M-1200 230Q-300 200-160 216S-20 160 60 182S200 150 320 190T1200 200V900H-1200Z', deep) +
  wash('M-1200 260Q-200 232 0 250T1200 230V900H-1200Z', mix(wall, deep, 0.35)) +
  at(132, 286, sprig(leaves), 1.1, 10) +
  at(140, 286, sprig(lighten(leaves, 0.3)), 0.8, 36);

function moonGate(tints: Tints) {
  const { wall, deep, sun, ink } = tints;
  // Five copies of one petal, turned by 72 degrees each, close the full circle of 360.
  const petals = times(5, (index) =>
    at(0, 0, wash(oval(0, -3.2, 2.4, 3), '#fffaf6'), 1, index * 72),
  );
  // biome-ignore format: a table
  const blossoms = [[150, 30], [128, 44], [116, 18], [100, 36], [84, 16], [66, 24], [104, -2], [122, 72], [140, 56], [48, 8]] as const;
  // The disc of radius 134 around y = 128 ends exactly on the floor line at 262; the paler rim
  // reaches 270, and the floor hides that part. The blossoms come after the branch so that they
  // sit on it, and their places follow its curve: changing one means changing the other.
  return (
    dot(0, 128, 142, lighten(wall, 0.6)) +
    dot(0, 128, 134, deep) +
    wash('M-122 184Q-70 120-20 170T122 184Q90 258 0 262Q-90 258-122 184Z', darken(deep, 0.06)) +
    dot(-92, 84, 18, sun) +
    stroke(
      'M600 60L260 40Q180 54 130 34T48 8M116 28Q114 8 104-2M160 44Q134 52 122 72',
      mix(ink, deep, 0.35),
      1.6,
    ) +
    blossoms.map(([x, y]) => at(x, y, petals + dot(0, 0, 1.3, darken(sun, 0.15)))).join('') +
    floor(tints)
  );
}

/**
 * Six stages against seven tints have no common factor, so while nth cycles through both lists, a
 * pairing returns only after 42 variants. Adding a stage or a tint changes which picture an
 * existing variant gives.
 */
const STAGES = [arches, sea, garden, city, moonGate, hills];
const QUIET_STAGES = [arches, moonGate];

export const tintsOf = (variant: number) => nth(TINTS, variant);

/**
 * The wall goes first and fills the ground from y = -1000 to 1000; the stage is painted over it.
 * Both take their tints from the same variant, so their colours match.
 */
export const drawBackdrop = (variant: number, isStillLife: boolean) =>
  below(-1000, tintsOf(variant).wall) +
  nth(isStillLife ? QUIET_STAGES : STAGES, variant)(tintsOf(variant));
