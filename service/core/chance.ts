import { createHash } from 'node:crypto';

/** A number from 0 up to 1 that looks random, and is the same for the same words in every run. */
export const chance = (...words: (string | number)[]) =>
  createHash('md5').update(words.join(' ')).digest().readUInt32BE() / 2 ** 32;
