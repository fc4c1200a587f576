/*
 * Draws lettered cards as SVG, and builds the addresses that lead to them. What poster encodes
 * into the path comes back as the route's file parameter, which loses its .svg ending before
 * drawing.
 */
import type { Area } from '../core/Area';
import { HttpError } from '../core/HttpError';
import { ownAddress } from '../core/ownAddress';
import { drawPoster } from '../pictures/drawPoster';

/** The address of a drawn card that bears this text. */
export const poster = (text: string, width: number, height = width) =>
  ownAddress(`/pictures/posters/${width}/${height}/${encodeURIComponent(text)}.svg`);

export const SVG_HEADERS = { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=3600' };

/**
 * The patterns let only digits through as sizes, so Number never yields NaN here.
 */
export const pictures: Area = {
  routes(service) {
    service.get<{ Params: { width: string; height: string; file: string } }>(
      '/pictures/posters/:width(^\\d+$)/:height(^\\d+$)/:file',
      async ({ params: { width, height, file } }, reply) => {
        reply.headers(SVG_HEADERS);
        return drawPoster(file.replace(/\.svg$/, ''), Number(width), Number(height));
      },
    );

    // The wildcard takes whatever no more specific picture route matches.
    service.get('/pictures/*', async () => {
      throw new HttpError(404, 'No such picture.');
    });
  },
};
