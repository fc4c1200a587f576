import { md5, sha1 } from '@noble/hashes/legacy';
import { sha256 } from '@noble/hashes/sha2';
import { bytesToHex } from '@noble/hashes/utils';

const digestsByLength = new Map([
  [32, md5],
  [40, sha1],
  [64, sha256],
]);

/**
 * The lower-case hexadecimal digest of an SMS code followed by its salt. The service doesn't name
 * its digest, so the length of its `hashed_code` chooses one; an unknown length gives null.
 */
export function codeDigest(code: string, salt: string, length: number): string | null {
  const digest = digestsByLength.get(length);
  return digest ? bytesToHex(digest(code + salt)) : null;
}
