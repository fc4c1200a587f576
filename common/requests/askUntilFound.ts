import type { Maybe } from '@/stores/records';
import type { Poll } from './Poll';

/** "Failing" and "missing" are what she is told meanwhile: it goes on asking. */
export type Search<Found> =
  | { status: 'asking' | 'failing' | 'missing'; found?: undefined }
  | { status: 'found'; found: Found };

/** She is told of a failure once this many rounds have failed. */
export const PATIENT_ROUNDS = 3;
/** A service in trouble may answer so for a moment, then "nothing there" is believed. */
const DOUBTED_ANSWERS = 3;

/**
 * For what a screen is empty without: asks until it comes, ever less often. A null says that there
 * is no such thing; where she sees one already, only once it is believed. `tell` hears each turn.
 */
export function askUntilFound<Found>(
  poll: Poll,
  request: (isFirst: boolean) => Promise<Maybe<Found>>,
  tell: (search: Search<Found>) => void,
  isKnown = false,
) {
  const doubted = isKnown ? DOUBTED_ANSWERS : 0;
  let rounds = 0;
  let failures = 0;
  let nulls = 0;
  poll.start({
    outlivesSession: true,
    ask: () => request(rounds++ === 0),
    onAnswer(found) {
      if (found != null) {
        tell({ status: 'found', found });
        return 'done';
      }
      if (nulls++ === doubted) tell({ status: 'missing' });
      return nulls > DOUBTED_ANSWERS ? 'done' : 'again';
    },
    onFailure() {
      if (++failures === PATIENT_ROUNDS && nulls === 0) tell({ status: 'failing' });
      return undefined;
    },
  });
}
