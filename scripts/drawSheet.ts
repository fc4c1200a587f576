/*
 * Scales the pictures to one width, derives a grid from their number and the tallest of them, and
 * composites them with their labels onto a grey sheet, which it writes to `file`.
 */
import sharp from 'sharp';

export interface Photo {
  label?: string;
  picture: Buffer;
}

const GAP = 16;
const LABEL_HEIGHT = 28;
const MAX_COLUMNS = 8;

/** Puts screenshots side by side, each under its name if they have any. */
export async function drawSheet(photos: Photo[], file: string, tileWidth = 250) {
  const tiles = await Promise.all(
    photos.map(async ({ label, picture }) => {
      const options = { resolveWithObject: true } as const;
      return { label, ...(await sharp(picture).resize(tileWidth).png().toBuffer(options)) };
    }),
  );
  const columns = Math.min(MAX_COLUMNS, tiles.length);
  // A single label reserves the strip above every picture, so that those of a row stay level.
  const labelHeight = photos.some(({ label }) => label) ? LABEL_HEIGHT : 0;
  const rowHeight = labelHeight + GAP + Math.max(...tiles.map(({ info }) => info.height));

  // With ten pictures of width 250, the last has place 9: column 1 of row 1, so its left edge is
  // 16 + 1 × 266 = 282.
  const layers = tiles.flatMap(({ label, data }, place) => {
    const left = GAP + (place % columns) * (tileWidth + GAP);
    const top = GAP + Math.floor(place / columns) * rowHeight;
    const picture = { input: data, left, top: top + labelHeight };
    if (!label) return picture;
    const text = `<text y="18" font-family="sans-serif" font-size="14">${label}</text>`;
    const name = `<svg width="${tileWidth}" height="${labelHeight}">${text}</svg>`;
    return [{ input: Buffer.from(name), left, top }, picture];
  });
  const background = '#d8d8d8';
  const width = GAP + columns * (tileWidth + GAP);
  const height = GAP + Math.ceil(tiles.length / columns) * rowHeight;
  await sharp({ create: { width, height, channels: 3, background } })
    .composite(layers)
    .toFile(file);
}
