import type { Maybe } from '@/stores/records';

/** Major, minor and patch. A missing or non-numeric one is NaN: neither greater nor smaller. */
function readPart(version: Maybe<string>, place: number) {
  const part = String(version).split('.')[place];
  return part?.trim() ? Number(part) : Number.NaN;
}

/** True when `other` is newer than `current`. */
export function compareVersion(current: Maybe<string>, other: Maybe<string>): boolean {
  for (const place of [0, 1, 2]) {
    const lead = readPart(other, place) - readPart(current, place);
    if (lead) return lead > 0;
  }
  return false;
}
