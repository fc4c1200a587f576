import type { InitialState, NavigationState } from '@react-navigation/native';
import isPlainObject from 'lodash/isPlainObject';
import { routeTable } from '@/common/navigation/routeTable';

/** In characters of JSON. Android can't read back a text of more than 2 MB. */
const MOST_PARAMS = 300_000;

type State = NavigationState | InitialState;

/** Whether it is the same after a way through JSON. */
function isPlain(value: unknown): boolean {
  if (Array.isArray(value)) return value.every((item) => item !== undefined && isPlain(item));
  if (isPlainObject(value)) return Object.values(value as object).every(isPlain);
  return value == null || ['string', 'boolean'].includes(typeof value) || Number.isFinite(value);
}

function measure(params: unknown) {
  try {
    const { length } = JSON.stringify(params ?? null);
    return isPlain(params) ? length : Number.POSITIVE_INFINITY;
  } catch {
    // It contains itself.
    return Number.POSITIVE_INFINITY;
  }
}

/** Of tabs the one in front, without its parameters: they were an order that it has carried out. */
function getTab({ routes, index = 0 }: State): InitialState {
  const { name, state } = routes[index] ?? { name: 'Home' };
  return { routes: [{ name, ...(state && { state: getTab(state) }) }] };
}

/**
 * What a later run of the script can open again of the main stack, from the tabs up: no step of what
 * she has to finish in one go, and nothing that needs more than data.
 */
export function getLastingRoutes({ routes }: State): InitialState['routes'] {
  const lasting: InitialState['routes'] = [];
  let room = MOST_PARAMS;
  for (const { name, params, state } of routes) {
    const { heldBy, options } = routeTable[name] ?? {};
    const isTabs = name === 'root';
    if (!isTabs) room -= measure(params);
    if (room < 0 || heldBy === 'guide' || options?.gestureEnabled === false) break;
    lasting.push({ name, ...(!isTabs && { params }), ...(state && { state: getTab(state) }) });
  }
  return lasting;
}
