/*
 * Invents a simple logo for a brand: a ground, an ink, a line emblem and, unless it is small, the
 * shortened name. One number picks all of these, either the caller's variant or one computed from
 * the name, so the same input gives the same mark. The chosen layout places emblem and lettering
 * on a sheet of 100 by 100 units and returns SVG content, not a whole document.
 */
import { escapeMarkup } from '../core/escapeMarkup';
import { nth } from '../core/nth';
import { SANS, SERIF, textWidth } from './lettering';
import type { Sheet } from './Sheet';

/**
 * Ground first, then the ink for lines and letters.
 */
const COLORS = [
  ['#f4ede2', '#5b4636'],
  ['#27312f', '#e9dcc0'],
  ['#f6e3dd', '#a8493a'],
  ['#e5ebe2', '#45614f'],
  ['#2f3c58', '#f3eee4'],
  ['#f5f4f1', '#242424'],
  ['#b4604b', '#fdf3e7'],
  ['#e2e9f0', '#3e5678'],
  ['#ece5ef', '#64497a'],
  ['#6d2f3a', '#f3dfd2'],
  ['#f1e2bd', '#6f5220'],
] as const;

/** Line drawings around (0, 0), about 30 across. Their number has no factor in common with 11. */
const EMBLEMS = [
  'M0 14V-4M0 5Q-12 4-12-7Q-1-7 0 5M0-2Q0-14 11-15Q12-3 0-2',
  'M5-13A13.5 13.5 0 1 0 13 6A11 11 0 0 1 5-13ZM10-8V-2M7-5H13',
  'M-11 14V-3A11 11 0 0 1 11-3V14ZM-5 14V-2A5 5 0 0 1 5-2V14',
  'M-17 11L-6-8L2 5L7-2L17 11ZM9-13a3 3 0 1 0 .1 0',
  'M0 10C-8 3-6-6 0-13C6-6 8 3 0 10C-10 11-16 4-16-4Q-10-4-6-1M0 10C10 11 16 4 16-4Q10-4 6-1',
  'M-16-7q4-5 8 0t8 0t8 0t8 0M-16 1q4-5 8 0t8 0t8 0t8 0M-16 9q4-5 8 0t8 0t8 0t8 0',
  'M-17 9H17M-9 9A9 9 0 0 1 9 9M0-5V-12M-8-2L-12-8M8-2L12-8M-13 4L-17 2M13 4L17 2',
  'M-6-10a10 10 0 1 0 .1 0M6-10a10 10 0 1 0 .1 0',
  'M0-15Q2-2 15 0Q2 2 0 15Q-2 2-15 0Q-2-2 0-15Z',
  'M0 13L-16-4Q0-20 16-4ZM0 13L-8-10M0 13V-12M0 13L8-10',
  'M-10 9H11A6 6 0 0 0 10-3A9 9 0 0 0-7-4A6.6 6.6 0 0 0-10 9ZM-2 3a4 4 0 1 1 5 1',
  'M0-15L13 0L0 15L-13 0ZM0-7L6 0L0 7L-6 0Z',
  'M0 0C-18-18-20 12 0 0C18-18 20 12 0 0L-8 14M0 0L8 14',
  'M-17-6Q-6-8 0 4Q4-10 17-12Q10-6 9 2Q6 12-10 13Q-3 9-4 5Q-9-3-17-6Z',
];

/** The Chinese part of a name that has one, else its first word. */
const shortName = (name: string) =>
  name.match(/\d*\p{Script=Han}+/u)?.[0] ?? name.trim().split(' ')[0] ?? '';

function lettering(text: string, y: number, largest: number, room: number, font = SERIF) {
  // Long names shrink to fit the room, short ones stop at the largest size. With largest 20 and
  // room 78, a text width of 5 gives 78 / 5.6, about 13.9, while a width of 2 would allow 34.8 and
  // stays at 20. The factor 1.12 makes allowance for the letter spacing.
  const size = Math.min(largest, room / (textWidth(text) * 1.12 || 1));
  // Spacing is also added after the last letter, so the text moves right by half a gap, 0.05 of
  // its size, to look centred. The baseline lies 0.36 of the size below y, which puts the middle
  // of the letters near y.
  return `<text x="${50 + size * 0.05}" y="${y + size * 0.36}" font-size="${size}" letter-spacing="${size * 0.1}" font-family="${font}" font-weight="600" text-anchor="middle" stroke="none">${escapeMarkup(text)}</text>`;
}

const line = (path: string) => `<path d="${path}" fill="none"/>`;
const emblemAt = (emblem: string, y: number, scale: number) =>
  `<g transform="translate(50 ${y}) scale(${scale})" stroke-width="${1.7 / scale}">${line(emblem)}</g>`;

/**
 * Five arrangements; the last two numbers given to lettering are the largest size and the room
 * inside the frame. The circle's arc ends 0.1 beside its start, because SVG draws nothing for an
 * arc that ends where it began.
 */
const LAYOUTS: ((name: string, emblem: string) => string)[] = [
  (name, emblem) => emblemAt(emblem, 36, 1.1) + lettering(name, 72, 20, 78),
  (name, emblem) =>
    line('M50 9a41 41 0 1 0 .1 0') + emblemAt(emblem, 33, 0.7) + lettering(name, 60, 20, 64),
  (name, emblem) =>
    lettering(name, 42, 28, 80) + line('M16 73H33M67 73H84') + emblemAt(emblem, 73, 0.6),
  (name, emblem) => emblemAt(emblem, 40, 1.5) + lettering(name, 80, 14, 76, SANS),
  (name, emblem) =>
    line('M33 22H11V84H89V22H67') + emblemAt(emblem, 22, 0.7) + lettering(name, 56, 24, 66),
];

/**
 * A rolling sum in which order counts: 'AB' goes from 7 to 7 * 31 + 65 = 282, then to 282 * 31 +
 * 66 = 8808. The remainder keeps it small for names of any length. Changing a constant here would
 * give brands without a variant new marks.
 */
const numberOf = (name: string) =>
  [...name].reduce((sum, sign) => (sum * 31 + sign.charCodeAt(0)) % 100_003, 7);

/** `isSmall` leaves the name out. */
export function drawBrandMark(name: string, variant = numberOf(name), isSmall = false): Sheet {
  // With 11 colours, 14 emblems and 5 layouts, no two of which share a factor, a full combination
  // comes back only after 770 variants.
  const [ground, ink] = nth(COLORS, variant);
  const emblem = nth(EMBLEMS, variant);
  // A small mark shows the emblem alone, centred and nearly twice its size; the layout isn't used
  // at all.
  const mark = isSmall ? emblemAt(emblem, 50, 1.9) : nth(LAYOUTS, variant)(shortName(name), emblem);
  const content = `<rect width="100" height="100" fill="${ground}"/>
    <g fill="${ink}" stroke="${ink}" stroke-width="1.2" stroke-linecap="round" stroke-linejoin="round">${mark}</g>`;
  return { width: 100, height: 100, content };
}
