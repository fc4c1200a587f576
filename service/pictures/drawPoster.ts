import { escapeMarkup } from '../core/escapeMarkup';

const TINTS = ['#f7e4dc', '#e6ebe2', '#e3e9f0', '#f3ead8', '#eee3ea'];

/** A tinted card with one line of text: a banner, a tile or an avatar, depending on its size. */
export function drawPoster(text: string, width: number, height: number): string {
  const signs = [...text];
  const tint = TINTS[signs.reduce((sum, sign) => sum + sign.charCodeAt(0), 0) % TINTS.length];
  const fontSize = Math.min(height * 0.45, (width * 0.6) / signs.length);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">
  <rect width="100%" height="100%" fill="${tint}"/>
  <g fill="#fff" opacity=".5"><circle cx="8%" cy="95%" r="24%"/><circle cx="94%" cy="8%" r="16%"/></g>
  <text x="50%" y="50%" dy=".35em" text-anchor="middle" font-family="serif" font-size="${fontSize}" fill="#242424">${escapeMarkup(text)}</text>
</svg>`;
}
