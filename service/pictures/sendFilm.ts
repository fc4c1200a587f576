/*
 * Reads a whole film into memory and answers with all of it or one requested range.
 */
import { readFile } from 'node:fs/promises';
import type { FastifyReply } from 'fastify';

/** Without ranges a browser couldn't go back to the film's start. */
export async function sendFilm(reply: FastifyReply, file: string) {
  const film = await readFile(file);
  const [, from, to] = reply.request.headers.range?.match(/^bytes=(\d+)-(\d*)$/) ?? [];
  reply.type('video/mp4').header('accept-ranges', 'bytes');
  if (!from) return film;
  // An open range such as "bytes=100-" runs to the end: 999 for 1000 bytes.
  const last = Math.min(Number(to || Number.POSITIVE_INFINITY), film.length - 1);
  reply.code(206).header('content-range', `bytes ${from}-${last}/${film.length}`);
  return film.subarray(Number(from), last + 1);
}
