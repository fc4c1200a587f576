import { HttpError } from '../../core/HttpError';
import type { World } from '../../core/World';
import { customersOf } from '../customers/customers';

/** What `do` needs but doesn't find is the caller's mistake. */
export function need<Found>(found: Found | undefined, what: string): Found {
  if (!found) throw new HttpError(400, `There is no ${what}.`);
  return found;
}

/** All that `do` makes happen in the programme happens to the sample member. */
export const memberOf = (world: World) =>
  need(
    customersOf(world).find(({ kind }) => kind === 'member'),
    'sample member',
  );
