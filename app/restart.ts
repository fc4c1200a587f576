import type { InitialState } from '@react-navigation/native';
import { reloadAppAsync } from 'expo';
import { navigationRef } from '@/common/navigation/navigationRef';
import { keyValueStorage } from '@/platform/device/keyValueStorage';
import { rootStores } from '@/stores';
import { session } from '@/stores/customer/session';
import { getLastingRoutes } from './navigation/getLastingRoutes';

const KEY = 'restartedFor';
const LEAST_BETWEEN_MS = 10_000;
/** Later she starts the app herself. */
const LONGEST_RESTART_MS = 30_000;

/** Where she is, for the next run of the script. */
interface Visit {
  customerId: string | null;
  routes: InitialState['routes'];
  /** Else the introduction to the persona's questions would cover them. */
  hasSkippedPersona: boolean;
}

interface Mark extends Visit {
  width: number;
  at: number;
}

/** Of the last run, until the main stack has taken it up. */
let lastVisit: Visit | undefined;

async function readMark(): Promise<Partial<Mark>> {
  const text = await keyValueStorage.getItem(KEY);
  try {
    return { ...JSON.parse(text ?? '') };
  } catch {
    // None, or an earlier version's.
    return {};
  }
}

/** Her clock may have been set back since. */
function isWithin(ms: number, { at = 0 }: Partial<Mark>) {
  const age = Date.now() - at;
  return age >= 0 && age < ms;
}

function getVisit(): Visit | undefined {
  const state = navigationRef.isReady() && navigationRef.getRootState();
  if (!state) return lastVisit;
  return {
    customerId: session.customerId,
    routes: getLastingRoutes(state),
    hasSkippedPersona: rootStores.userPersonaStore.isSkipped,
  };
}

/**
 * In half a screen Android may tell the width of the whole one first, at each start: never in a circle.
 * She may also fold her phone back at once, to another width.
 */
export async function restartFor(width: number) {
  const last = await readMark();
  if (last.width === width && isWithin(LEAST_BETWEEN_MS, last)) return;
  // What the last mark tells of her holds if she folds her phone again before anything was drawn.
  const mark = { ...last, ...getVisit(), width, at: Date.now() };
  await keyValueStorage.setLast(KEY, JSON.stringify(mark), reloadAppAsync);
}

/** After a restart, once the device has told who she is. What then fails doesn't come back at the next start. */
export async function readLastVisit(whenKnown: Promise<void>) {
  // Asked first: later the storage is busy with what only other screens need, and no start may wait for that.
  const reading = readMark().catch((): Partial<Mark> => ({}));
  await whenKnown;
  const { width, at, ...visit } = await reading;
  if (!visit.routes?.length) return;
  await keyValueStorage.setItem(KEY, JSON.stringify({ width, at }));
  if (!isWithin(LONGEST_RESTART_MS, { at }) || visit.customerId !== session.customerId) return;
  lastVisit = visit as Visit;
  rootStores.userPersonaStore.isSkipped ||= lastVisit.hasSkippedPersona;
}

/** For the first main stack alone. */
export function takeLastRoutes(): InitialState | undefined {
  const visit = lastVisit;
  lastVisit = undefined;
  return visit && { routes: visit.routes };
}
