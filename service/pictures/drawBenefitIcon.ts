/*
 * Draws small square icons as standalone SVG text. Each sign is a ready-made fragment in a table,
 * composed when the module loads from outlined paths and from references to shared shapes. Drawing
 * wraps the chosen fragment in a tinted ground and a group that sets the line style. A name from
 * outside should pass the type guard first, since the drawing function looks it up without a
 * check.
 */
import { readFileSync } from 'node:fs';
import { SHARED_SHAPES } from './drawPopup';

const [ACCENT, BLUSH, PINK, INK] = ['#e85c40', '#f9efed', '#f3cfc6', '#242424'];

/**
 * Sets only the fill; the outline comes from the group around the sign. Paths written later in a
 * sign cover earlier ones, so their order is part of the drawing.
 */
const filled = (path: string, fill: string) => `<path d="${path}" fill="${fill}"/>`;
/**
 * Refers to a shape by its id in the shared file, so that file must be part of the same SVG. It
 * turns off the group's outline, which would otherwise be scaled along with the shape.
 */
const shape = (name: string, x: number, y: number, scale: number, fill = ACCENT) =>
  `<use href="#${name}" transform="translate(${x} ${y}) scale(${scale})" fill="${fill}" stroke="none"/>`;

/** Around the middle of a disc, 48 across. */
const SIGNS = {
  chat: `${filled('M15 14H33q4 0 4 4V27q0 4-4 4H23l-6 5V31H15q-4 0-4-4V18q0-4 4-4z', '#fff')}
    ${shape('heart', 24, 22.5, 0.5)}`,
  tape: `${filled('M9 27H39V36H9z', '#fff')}<path d="M14 27v4M19 27v3M24 27v4M29 27v3M34 27v4"/>
    <circle cx="18" cy="19" r="8.5" fill="${PINK}"/><circle cx="18" cy="19" r="2.5" fill="#fff"/>
    <path d="M26.5 19V27"/>`,
  camera: `${filled('M13 18h5l2-4h8l2 4h5q3 0 3 3V32q0 3-3 3H13q-3 0-3-3V21q0-3 3-3z', '#fff')}
    <circle cx="24" cy="26" r="5.5" fill="${PINK}"/>${shape('sparkle', 37, 12, 0.6)}`,
  photo: `${filled('M18 10 37 13 34 34H31V13H18z', PINK)}${filled('M12 13H31V37H12z', '#fff')}
    ${filled('m12 30 6-7 5 6 3-3 5 5V32H12z', PINK)}<circle cx="25.5" cy="19" r="1.8" fill="${ACCENT}" stroke="none"/>`,
  letter: `${filled('M10 21 24 11 38 21V36H10z', PINK)}${filled('M14 31V16H34V31L24 36z', '#fff')}
    ${shape('heart', 24, 23, 0.55)}${filled('M10 21 21 29.5H27L38 21V36H10z', '#fff')}`,
  plane: `${filled('M10 23 38 11 31 36 22 29z', '#fff')}${filled('M22 29 38 11 19 26.5V35z', PINK)}
    <path d="M22 29 19 35"/>`,
  box: `${filled('M11 21H37V35q0 2-2 2H13q-2 0-2-2z', '#fff')}${filled('M11 21 7 26H11M37 21l4 5H37', '#fff')}
    <path d="M20 28h8"/>${filled('M24 8.5 26 12.8l4.6.6-3.4 3.2.9 4.6L24 19l-4.1 2.2.9-4.6-3.4-3.2 4.6-.6z', ACCENT)}`,
  calendar: `${filled('M14 13H34q3 0 3 3V33q0 3-3 3H14q-3 0-3-3V16q0-3 3-3z', '#fff')}
    ${filled('M11 20V16q0-3 3-3H34q3 0 3 3V20z', PINK)}<path d="M18 10v5M30 10v5"/>
    <path d="m19 28 4 4 7-8" stroke="${ACCENT}" stroke-width="2"/>`,
};

export type BenefitSign = keyof typeof SIGNS;

/**
 * Looks at own keys only, so a name such as 'constructor' is refused although every object
 * inherits it.
 */
export const isBenefitSign = (name: string): name is BenefitSign => Object.hasOwn(SIGNS, name);

/**
 * The shared shapes are read and embedded on each call, because the references need their targets
 * in the same document; a missing file makes the call throw. The signs use a 48-unit grid shown at
 * 144, so the 1.2 line comes out 3.6 pixels wide.
 */
export const drawBenefitIcon = (sign: BenefitSign) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="144" height="144" viewBox="0 0 48 48">
  ${readFileSync(SHARED_SHAPES, 'utf8')}
  <rect width="48" height="48" fill="${BLUSH}"/>
  <g fill="none" stroke="${INK}" stroke-width="1.2" stroke-linecap="round" stroke-linejoin="round">${SIGNS[sign]}</g>
</svg>`;
