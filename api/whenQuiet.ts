import noop from 'lodash/noop';
import remove from 'lodash/remove';
import { afterInteractions } from '@/platform/device/afterInteractions';
import { callSafely } from './failures';

/**
 * What is asked for beyond the screen before her, the most important first. Whatever has no rank
 * leaves at once: what she sees, what she does, and each further try.
 */
const RANKS = ['next on the home', 'in the lists', 'on other screens'] as const;
type Rank = (typeof RANKS)[number];

/** By then an answer is drawn, and what that drawing needs is asked. */
const QUIET_MS = 150;
/** For a line that never rests. */
const LONGEST_WAIT_MS = 10_000;

/** The oldest first. */
const waiting: { rank: Rank; since: number; ask(): unknown }[] = [];
/** What she has come to. */
const needed = new Set<Rank>();
let underWay = 0;
let stopListening = noop;

/**
 * Asks once no request is under way, rank by rank. A line carries only a few at a time, and what she
 * waits for would stand behind these.
 */
export function whenQuiet(rank: Rank, ask: () => unknown): void {
  waiting.push({ rank, since: Date.now(), ask });
  if (needed.has(rank)) askAll(rank);
  listen();
}

/** She has come to where this is seen: it leaves at once, until the returned function is called. */
export function needNow(rank: Rank): () => void {
  needed.add(rank);
  askAll(rank);
  return () => void needed.delete(rank);
}

/** Whether nothing waits for a quiet line. */
export const isAllAsked = () => waiting.length === 0;

/** Every request of the app passes here. */
export async function heard<Answer>(request: Promise<Answer>): Promise<Answer> {
  underWay += 1;
  try {
    return await request;
  } finally {
    underWay -= 1;
    listen();
  }
}

const patienceLeft = () => Math.max(0, (waiting[0]?.since ?? 0) + LONGEST_WAIT_MS - Date.now());

function listen() {
  stopListening();
  if (waiting.length === 0) return;
  const timer = setTimeout(
    () => {
      stopListening = afterInteractions(askNext);
    },
    underWay > 0 ? patienceLeft() : QUIET_MS,
  );
  stopListening = () => clearTimeout(timer);
}

function askNext() {
  // Something has left meanwhile.
  if (underWay > 0 && patienceLeft() > 0) return listen();
  const next = RANKS.find((rank) => waiting.some((each) => each.rank === rank));
  if (next) askAll(next);
  listen();
}

function askAll(rank: Rank) {
  for (const { ask } of remove(waiting, (each) => each.rank === rank)) callSafely(ask);
}
