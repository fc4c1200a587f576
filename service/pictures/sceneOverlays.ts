/** What lies over a scene, in the units of its sheet. */
import { escapeMarkup } from '../core/escapeMarkup';
import { at, box, stroke, wash } from '../wardrobe/accessories/pen';
import { SANS, SERIF, textWidth } from './lettering';

const TRACKING = 0.08;

interface Caption {
  title: string;
  subtitle: string;
  ink: string;
  /** The middle of the block, and the width that it may take. */
  x: number;
  y: number;
  room: number;
  largest: number;
  /** Whatever would be smaller is left out. */
  least: number;
}

const fitting = (text: string, room: number, largest: number) =>
  Math.min(largest, room / (textWidth(text) + text.length * TRACKING));

/** A long title is broken where it has a space or a comma, or changes its script. */
function linesOf(title: string, room: number, largest: number) {
  if (fitting(title, room, largest) > largest * 0.62) return [title];
  const breaks = [...title.matchAll(/[ ，：]|[A-Za-z.](?=\p{Script=Han})/gu)].map(
    ({ index }) => index + 1,
  );
  const offCentre = (at: number) => Math.abs(textWidth(title.slice(0, at)) - textWidth(title) / 2);
  const [best] = breaks.sort((one, other) => offCentre(one) - offCentre(other));
  return best ? [title.slice(0, best).trim(), title.slice(best)] : [title];
}

export function drawCaption({ title, ink, x, y, room, largest, least, ...rest }: Caption) {
  const lines = linesOf(title, room, largest);
  const size = Math.min(...lines.map((line) => fitting(line, room, largest / lines.length ** 0.4)));
  if (size < least) return '';
  const small = fitting(rest.subtitle || ' ', room, Math.max(largest * 0.52, least));
  const subtitle = small >= least && rest.subtitle;
  const write = (text: string, baseline: number, fontSize: number, style: string) =>
    `<text x="${x}" y="${baseline}" font-size="${fontSize}" letter-spacing="${fontSize * TRACKING}" text-anchor="middle" fill="${ink}" ${style}>${escapeMarkup(text)}</text>`;

  const titleHeight = size * 1.3 * lines.length;
  const top = y - (titleHeight + small * 1.5) / 2;
  const foot = top + titleHeight;
  return (
    lines
      .map((line, index) =>
        write(
          line,
          top + size * (1 + index * 1.3),
          size,
          `font-family="${SERIF}" font-weight="600"`,
        ),
      )
      .join('') +
    (subtitle
      ? write(subtitle, foot + small * 1.15, small, `font-family="${SANS}" opacity=".78"`)
      : box(x - largest * 0.4, foot + small * 0.6, largest * 0.8, largest * 0.03, ink))
  );
}

/** Darkens the foot; on a strip, where text takes the whole height, the side without figures. */
export function drawDusk(width: number, height: number, ink: string) {
  const stop = (offset: number, opacity: number) =>
    `<stop offset="${offset}" stop-color="${ink}" stop-opacity="${opacity}"/>`;
  const gradient =
    width > height * 2.5
      ? `<linearGradient id="dusk">${stop(0, 0.82) + stop(0.4, 0.6) + stop(0.75, 0.08)}`
      : `<linearGradient id="dusk" x2="0" y2="1">${stop(0.48, 0) + stop(0.58, 0.16) + stop(0.72, 0.56) + stop(1, 0.84)}`;
  return `${gradient}</linearGradient>${box(0, 0, width, height, 'url(#dusk)')}`;
}

/** For a banner that is shown 375 points wide. */
export const drawCloseMark = (width: number, ink: string) =>
  at(width, 0, stroke('M-18 9l8 8m0-8l-8 8', ink, 1.2), width / 375);

/** For a poster that is shown 343 points wide. */
export function drawRulesTab(width: number, ink: string) {
  const signs = [...'活动规则'].map(
    (sign, index) =>
      `<text x="-11" y="${48 + index * 14}" font-size="11" font-family="${SANS}" text-anchor="middle" fill="#fff">${sign}</text>`,
  );
  return at(
    width,
    0,
    wash('M0 30H-16q-7 0-7 7V93q0 7 7 7H0Z', ink, 0.8) + signs.join(''),
    width / 343,
  );
}
