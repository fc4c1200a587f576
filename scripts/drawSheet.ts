import sharp from 'sharp';

export interface Photo {
  label: string;
  picture: Buffer;
}

const GAP = 16;
const LABEL = 28;
const MAX_COLUMNS = 8;

/** Puts screenshots side by side, each under its name. */
export async function drawSheet(photos: Photo[], file: string, tileWidth = 250) {
  const tiles = await Promise.all(
    photos.map(async ({ label, picture }) => {
      const options = { resolveWithObject: true } as const;
      return { label, ...(await sharp(picture).resize(tileWidth).png().toBuffer(options)) };
    }),
  );
  const columns = Math.min(MAX_COLUMNS, tiles.length);
  const rowHeight = LABEL + GAP + Math.max(...tiles.map(({ info }) => info.height));

  const layers = tiles.flatMap(({ label, data }, place) => {
    const left = GAP + (place % columns) * (tileWidth + GAP);
    const top = GAP + Math.floor(place / columns) * rowHeight;
    const name = Buffer.from(
      `<svg width="${tileWidth}" height="${LABEL}"><text y="18" font-family="sans-serif" font-size="14">${label}</text></svg>`,
    );
    return [
      { input: name, left, top },
      { input: data, left, top: top + LABEL },
    ];
  });
  const background = '#d8d8d8';
  const width = GAP + columns * (tileWidth + GAP);
  const height = GAP + Math.ceil(tiles.length / columns) * rowHeight;
  await sharp({ create: { width, height, channels: 3, background } })
    .composite(layers)
    .toFile(file);
}
