/*
 * Builds the banner records and topic links; `titled` draws a showcase of products and passes it
 * on to `banner`.
 */
import { ownAddress } from '../../core/ownAddress';
import { clothes } from '../catalogue/sampleProducts';
import { showcase } from '../catalogue/showcase';

export type Size = [width: number, height: number];

export function banner(title: string, path: string, [width, height]: Size, picture: string) {
  // The market endpoint's document reads `logo`, the others `image_url`.
  return { title, link: ownAddress(path), image_url: picture, logo: picture, width, height };
}

export function titled(title: string, path: string, [width, height]: Size, pieces = clothes) {
  // Only the first character counts: titles that begin alike get the same variant, and an empty
  // title gives undefined.
  const variant = title.codePointAt(0);
  return banner(title, path, [width, height], showcase(pieces, { width, height, title, variant }));
}

export const topicPage = (title: string) => `/promo/topic?title=${encodeURIComponent(title)}`;
