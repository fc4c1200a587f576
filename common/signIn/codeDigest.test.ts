/*
 * Checks that the length chooses the digest, that the salt follows the code, and that an unknown
 * length gives null.
 */
import { codeDigest } from './codeDigest';

// The published digests of "abc".
test.each([
  [32, '900150983cd24fb0d6963f7d28e17f72'],
  [40, 'a9993e364706816aba3e25717850c26c9cd0d89d'],
  [64, 'ba7816bf8f01cfea414140de5dae2223b00361a396177a9cb410ff61f20015ad'],
  [33, null],
])('code, then salt, at length %i', (length, digest) => {
  expect(codeDigest('ab', 'c', length)).toBe(digest);
});
