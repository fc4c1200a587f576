import { HttpError } from './HttpError';

/** What a steering call needs but doesn't find is the caller's mistake. */
export function need<Found>(found: Found | null | undefined, what: string): Found {
  if (!found) throw new HttpError(400, `There is no ${what}.`);
  return found;
}
