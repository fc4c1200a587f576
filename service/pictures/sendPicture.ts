import type { FastifyReply } from 'fastify';
import { renderedPictures } from './renderedPictures';
import type { Sheet } from './Sheet';

const LONGEST_SIDE = 2400;
const CACHE_CONTROL = 'public, max-age=604800';

// A picture depends on its address alone, so all services of a process share these.
const rendered = renderedPictures();

/** The width in the app's instruction to the image service, in either of its dialects. */
export function askedWidth(url: string): number | undefined {
  // Two sides are an upper limit.
  const [, digits] =
    url.match(/\?(?:imageMogr2[^&]*?\/thumbnail|imageView2\/\d\/w)\/(\d+)(?!\d*x\d)/) ?? [];
  return Number(digits) || undefined;
}

function toSvg({ width, height, content }: Sheet, wantedWidth: number) {
  const scale = Math.min(wantedWidth / width, LONGEST_SIDE / Math.max(width, height));
  const pixels = (length: number) => Math.max(1, Math.round(length * scale));
  return Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${pixels(width)}" height="${pixels(height)}" viewBox="0 0 ${width} ${height}" preserveAspectRatio="xMidYMid slice">${content}</svg>`,
  );
}

function toWebp(svg: Buffer) {
  // Loaded with the first picture: most tests of the service never ask for one.
  const sharp = require('sharp') as typeof import('sharp');
  return sharp(svg).webp({ quality: 88, effort: 1 }).toBuffer();
}

/** Bitmaps scroll much better, but text stays SVG, because this machine may lack the fonts. */
async function render({ lettering = '', ...sheet }: Sheet, width: number): Promise<Buffer> {
  const svg = toSvg(sheet, width);
  if (svg.includes('<text')) return svg;
  if (!lettering.includes('<text')) {
    return toWebp(toSvg({ ...sheet, content: sheet.content + lettering }, width));
  }
  const bitmap = (await toWebp(svg)).toString('base64');
  const content = `<image width="${sheet.width}" height="${sheet.height}" preserveAspectRatio="none" href="data:image/webp;base64,${bitmap}"/>${lettering}`;
  return toSvg({ ...sheet, content }, width);
}

/** Answers with a drawing in the asked width. */
export async function sendPicture(reply: FastifyReply, defaultWidth: number, draw: () => Sheet) {
  const { url } = reply.request;
  const picture = await rendered(url, async () => render(draw(), askedWidth(url) ?? defaultWidth));
  const isSvg = picture.toString('latin1', 0, 4) === '<svg';
  reply.type(isSvg ? 'image/svg+xml' : 'image/webp').header('cache-control', CACHE_CONTROL);
  return picture;
}
