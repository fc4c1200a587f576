import { readFile } from 'node:fs/promises';
import path from 'node:path';
import type { FastifyInstance } from 'fastify';

/** Serves a film of assets/videos, or its still. Without ranges a browser couldn't rewind it. */
export function serveFilm(service: FastifyInstance, address: string, file: string) {
  service.get(address, async ({ headers }, reply) => {
    const film = await readFile(path.join(__dirname, '../../assets/videos', file));
    const [, from, to] = headers.range?.match(/^bytes=(\d+)-(\d*)$/) ?? [];
    reply
      .type(file.endsWith('.webp') ? 'image/webp' : 'video/mp4')
      .header('accept-ranges', 'bytes');
    if (!from) return film;
    const last = Math.min(Number(to || Number.POSITIVE_INFINITY), film.length - 1);
    reply.code(206).header('content-range', `bytes ${from}-${last}/${film.length}`);
    return film.subarray(Number(from), last + 1);
  });
}
