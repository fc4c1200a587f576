/*
 * Builds a popup card as one SVG document from a scene, three texts and a file of shared shapes.
 * The scenes refer to those shapes by id, so the file's content is put into the same document,
 * ahead of everything that uses it.
 */
import { readFileSync } from 'node:fs';
import path from 'node:path';

/** Garments, hangers and sparkles, as in the app's own popups. */
export const SHARED_SHAPES = path.join(__dirname, '../../assets/drawings/shared.svg');

/**
 * Hangs a garment from a hanger that shares its origin. The line width is divided by the scale,
 * which the transform then multiplies back: at 0.86 it is set to about 1.63 and appears as 1.4,
 * like the lines around it.
 */
export const hung = (garment: string, x: number, y: number, scale: number, fill: string) =>
  `<g transform="translate(${x} ${y}) scale(${scale})" stroke-width="${1.4 / scale}">
    <use href="#hanger"/><use href="#${garment}" fill="${fill}"/></g>`;

/** Each stands around x = 148, on a floor at y = 176. */
const SCENES = {
  rail: `<path d="M84 176V60q0-8 8-8h112q8 0 8 8v116"/>
    ${hung('blouse', 120, 72, 0.86, '#fff')}${hung('dress', 172, 72, 0.86, '#f3cfc6')}
    <use href="#handbag" transform="translate(118 146) scale(.55)" fill="#f3cfc6" stroke-width="2.5"/>`,
  phone: `<rect x="110" y="36" width="76" height="140" rx="12" fill="#fff"/><path d="M140 45h16"/>
    ${hung('dress', 148, 79, 0.78, '#f3cfc6')}
    <circle cx="186" cy="62" r="15" fill="#e85c40" stroke="none"/>
    <path d="M186 69V55m-6 6 6-6 6 6" stroke="#fff" stroke-width="2"/>`,
  chat: `${hung('dress', 114, 64, 1, '#f3cfc6')}
    <path d="M156 70h48q10 0 10 10v20q0 10-10 10h-38l-12 10v-10q-8-1-8-10V80q0-10 10-10z" fill="#fff"/>
    <use href="#heart" transform="translate(180 90)" fill="#e85c40" stroke="none"/>
    <use href="#handbag" transform="translate(184 135.5) scale(.75)" fill="#fff" stroke-width="1.9"/>`,
};

interface PopupDrawing {
  scene: keyof typeof SCENES;
  title: string;
  note: string;
  button: string;
}

/** A card whose button lies in the popup's tap area. The corner for the close icon stays clear. */
export function drawPopup(
  { scene, title, note, button }: PopupDrawing,
  { width, height } = { width: 296, height: 348 },
): string {
  // Width and height change the displayed size only; positions stay in the units of the viewBox,
  // 296 × 348. The shapes are read from disk at each call, and a file that can't be read makes the
  // call throw. The group around the scene supplies line color and width, which single shapes
  // override. The title and the button's text stand at 149 rather than 148, because the letter
  // spacing of 2 also follows the last letter and would push the visible text 1 unit to the left.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 296 348">
  ${readFileSync(SHARED_SHAPES, 'utf8')}
  <rect y="64" width="296" height="284" rx="12" fill="#fff"/>
  <path d="M0 76q0-12 12-12h272q12 0 12 12v96q-148 34-296 0z" fill="#f9efed"/>
  <circle cx="148" cy="92" r="84" fill="#f9efed"/>
  <g fill="none" stroke="#242424" stroke-width="1.4" stroke-linecap="round" stroke-linejoin="round">
    ${SCENES[scene]}<path d="M68 176h160"/>
  </g>
  <use href="#sparkle" x="42" y="108" fill="#e85c40"/><use href="#sparkle" x="254" y="140" fill="#e85c40"/>
  <use href="#sparkle" transform="translate(58 146) scale(.6)" fill="#242424"/>
  <use href="#sparkle" transform="translate(242 100) scale(.6)" fill="#242424"/>
  <rect x="38" y="278" width="220" height="44" rx="22" fill="#e85c40"/>
  <g text-anchor="middle" font-family="sans-serif">
    <text x="149" y="226" font-size="22" font-family="'Noto Serif CJK SC', serif" font-weight="700" letter-spacing="2" fill="#242424">${title}</text>
    <text x="148" y="251" font-size="13" fill="#5e5e5e">${note}</text>
    <text x="149" y="306" font-size="16" font-weight="700" letter-spacing="2" fill="#fff">${button}</text>
  </g>
</svg>`;
}
