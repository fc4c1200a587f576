/** The dialogs of the tote cart and its order. Their button faces lie under the app's tap areas. */
import { readFileSync } from 'node:fs';
import { hung, SHARED_SHAPES } from './drawPopup';
import { SANS, SERIF } from './lettering';

const [ACCENT, BLUSH, PINK, INK, SOFT] = ['#e85c40', '#f9efed', '#f3cfc6', '#242424', '#5e5e5e'];

/**
 * Units equal pixels, since the viewBox has the card's own size. The clip rounds the corners of
 * whatever the parts paint, such as a coloured panel that reaches the edge. Parts are painted in
 * the order given. Centred text and the font are set here once, so the text helpers below only
 * need x = 134, the middle.
 */
const card = (width: number, height: number, parts: string[]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" text-anchor="middle" font-family="${SANS}">
    ${readFileSync(SHARED_SHAPES, 'utf8')}
    <clipPath id="card"><rect width="${width}" height="${height}" rx="8"/></clipPath>
    <g clip-path="url(#card)"><rect width="${width}" height="${height}" fill="#fff"/>${parts.join('')}</g>
  </svg>`;

/**
 * A panel with a sagging lower edge. The control point lies 26 below the sides, and a quadratic
 * curve reaches half of that: a depth of 104 ends at 117 in the middle. Texts and drawings on the
 * panel have to allow for this.
 */
const top = (depth: number, fill: string) =>
  `<path d="M0 0h268v${depth}q-134 26-268 0z" fill="${fill}"/>`;

const title = (y: number, text: string, fill = INK) =>
  `<text x="134" y="${y}" font-size="22" font-family="${SERIF}" font-weight="700" letter-spacing="2" fill="${fill}">${text}</text>`;

const note = (y: number, text: string, fill = SOFT) =>
  `<text x="134" y="${y}" font-size="13" fill="${fill}">${text}</text>`;

/**
 * The radius is half the height, which makes a pill. Moving y here moves only the picture, not the
 * area where the app listens for a tap.
 */
const button = (y: number, text: string) =>
  `<rect x="44.5" y="${y}" width="178" height="40" rx="20" fill="${ACCENT}"/>
  <text x="134" y="${y + 25.5}" font-size="15" font-weight="700" letter-spacing="2" fill="#fff">${text}</text>`;

const cross = (stroke: string) =>
  `<path d="M248 9l10 10m0-10-10 10" stroke="${stroke}" stroke-width="1.4" stroke-linecap="round"/>`;

/**
 * The group has no fill, so shapes inside stay hollow unless they bring their own.
 */
const outlined = (content: string) =>
  `<g fill="none" stroke="${INK}" stroke-width="1.4" stroke-linecap="round" stroke-linejoin="round">${content}</g>`;

/** Three garments on a rail at this height. */
const rail = (y: number, scale: number) => {
  // `place` is -1, 0 or 1: left, middle or right. At scale 0.9 on a rail at y = 38, the garments
  // hang at x = 72.8, 134 and 195.2, from y = 58.7.
  const hang = (garment: string, place: number, fill: string) =>
    hung(garment, 134 + place * 68 * scale, y + 23 * scale, scale, fill);
  // The sparkles stay outside the outlined group and so have no ink line. Their distance follows
  // the scale, but their size doesn't.
  return `${outlined(`<path d="M${134 - 108 * scale} ${y}h${216 * scale}"/>
    ${hang('blouse', -1, '#fff')}${hang('dress', 0, PINK)}${hang('blouse', 1, PINK)}`)}
    <use href="#sparkle" x="${134 - 120 * scale}" y="${y + 70 * scale}" fill="${ACCENT}"/>
    <use href="#sparkle" x="${134 + 120 * scale}" y="${y + 36 * scale}" fill="${ACCENT}"/>`;
};

/**
 * Each entry is a function, so nothing is drawn and no file is read until a dialog is asked for.
 * The blank areas are deliberate where the app puts its own texts or buttons: one dialog stays
 * empty below its note, another between its title at 150 and its button at 248.
 */
export const CART_DIALOGS = {
  /** The app adds both buttons. */
  open_free_service: () =>
    card(267, 338, [
      top(160, BLUSH),
      rail(38, 0.9),
      title(208, '开通raz'),
      note(232, '每个衣箱多选2件，喜欢的再留下'),
      cross(SOFT),
    ]),

  /** The app writes the number of slots into the red field. */
  invite_trial: () =>
    card(267, 338, [
      top(148, ACCENT),
      title(68, 'raz免费试用', '#fff'),
      note(96, '多选几件，试穿后再决定', '#fff'),
      rail(174, 0.52),
      button(248, '立即试用'),
      note(314, '仅限本次衣箱', '#989898'),
      cross('#fff'),
    ]),

  /** The app writes the three benefits above the button. */
  return_invite_trial: () =>
    card(267, 338, [
      top(104, BLUSH),
      rail(22, 0.62),
      title(150, 'raz免费试用'),
      button(248, '立即试用'),
      cross(SOFT),
    ]),

  // Arranged like the first dialog, with title and note 4 units higher and a button face of its
  // own, which starts 20 below the note's baseline.
  used_trial: () =>
    card(267, 338, [
      top(156, BLUSH),
      rail(36, 0.9),
      title(204, '试用已结束'),
      note(228, '开通raz，每个衣箱都能多选2件'),
      button(248, '去开通'),
      cross(SOFT),
    ]),

  // The only one of 268 by 290, and the only one without a cross. The three short lines left of
  // the box suggest speed; the box sets a white fill because the outlined group would leave it
  // hollow.
  change_express: () =>
    card(268, 290, [
      top(128, BLUSH),
      outlined(
        `<use href="#box" transform="translate(140 48)" fill="#fff"/><path d="M54 74h26M64 85h16M48 96h32"/>`,
      ),
      `<use href="#sparkle" x="214" y="36" fill="${ACCENT}"/>`,
      title(184, '快递可以自己选了'),
      note(210, '点击“配送方式”，挑一个更合适的'),
      button(235, '知道了'),
    ]),
};
