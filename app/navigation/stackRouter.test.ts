/*
 * Runs sequences of navigation actions through `stackRouter`, laid over React Navigation's own
 * `StackRouter`, and compares the names left in the stack. Each case starts from A B C with C on
 * top and feeds the state after one action into the next. No navigator is drawn.
 */
import {
  CommonActions,
  StackActions,
  type StackNavigationState,
  StackRouter,
} from '@react-navigation/native';
import { route } from '@/common/navigation/route';
import { routeTable } from '@/common/navigation/routeTable';
import { stackRouter } from './stackRouter';

// `shows` tells which thing a route displays, so two Brand routes with different ids count as
// different screens.
routeTable.Brand = route<{ id: number }>({ shows: ({ id }) => id });

const { goBack, navigate } = CommonActions;
const { pop, popToTop, push, replace } = StackActions;

const options = {
  routeNames: ['A', 'B', 'C', 'D', 'Brand'],
  routeParamList: {},
  routeGetIdList: {},
};
/**
 * `source` is the key of the screen that sends the action. A, B and C have their names as keys, so
 * 'B' here means that very screen, even when it is covered.
 */
const from = <Action>(source: string, action: Action) => ({ ...action, source });

/**
 * A pushed screen gets a generated key, so a step that comes from the top screen can only be built
 * once the earlier steps have run.
 */
type Step = object | ((top: string) => object);
const fromTop = (action: object) => (top: string) => from(top, action);
/**
 * The id may be a number or a string: `brand('1')` has to find the screen opened with 1, as a link
 * carries text.
 */
const brand = (id: number | string) => fromTop(navigate('Brand', { id }));
/**
 * There is no `source`, as no screen sends it.
 */
const outside = (name: string, params?: object) => navigate(name, params, { pop: false });

// biome-ignore format: one line a case
test.each<[string, Step[], string]>([
  ['navigate returns to an open screen', [navigate('B')], 'A B'],
  ['unless it shows another thing', [brand(1), brand(2), fromTop(push('D')), brand(3)], 'A B C Brand Brand D Brand'],
  ['and to the one with the same thing', [brand(1), brand(2), fromTop(push('D')), brand('1')], 'A B C Brand'],
  ['a double tap opens one thing', [from('C', navigate('Brand', { id: 1 })), from('C', navigate('Brand', { id: 1 }))], 'A B C Brand'],
  ['from outside an open screen is made anew, on top', [outside('B'), outside('B')], 'A C B'],
  ['but not another thing', [brand(1), outside('Brand', { id: 2 }), outside('Brand', { id: 1 })], 'A B C Brand Brand'],
  ['and the tabs are returned to', [outside('A')], 'A'],
  ['push opens a second one', [push('B')], 'A B C B'],
  ['a double tap opens one screen', [from('C', push('D', { id: 1 })), from('C', push('D', { id: 1 }))], 'A B C D'],
  ['a screen may push its own kind', [from('C', push('C'))], 'A B C C'],
  ['a covered screen closes only itself', [from('B', goBack())], 'A C'],
  ['and what it closes below it', [push('D'), from('C', pop(2))], 'A D'],
  ['up to the first', [push('D'), from('C', popToTop())], 'A D'],
  ['which stays', [from('A', popToTop())], 'A B C'],
  ['a covered screen is replaced in its place', [from('B', replace('D'))], 'A D C'],
  ['a double tap closes one screen', [from('C', goBack()), from('C', goBack())], 'A B'],
  ['a closed screen closes nothing', [goBack(), from('C', pop()), from('C', popToTop()), from('C', replace('D'))], 'A B'],
  ['the first screen closes nothing', [from('A', goBack())], 'A B C'],
  ["a nested screen's goBack closes the top one", [from('nested', goBack())], 'A B'],
])('%s', (_, actions, expected) => {
  const original = StackRouter({});
  // The router under test overrides some methods and leaves the others to the original.
  const router = { ...original, ...stackRouter(original) };
  const routes = ['A', 'B', 'C'].map((name) => ({ key: name, name }));
  let state = { ...original.getInitialState(options), routes, index: 2 } as StackNavigationState<{ [name: string]: undefined }>;

  for (const step of actions) {
    const action = typeof step === 'function' ? step(state.routes.at(-1)?.key ?? '') : step;
    // A router answers null when it doesn't handle an action, and then the stack stays as it was.
    state = (router.getStateForAction(state, action as never, options) ?? state) as typeof state;
  }
  expect(state.routes.map(({ name }) => name).join(' ')).toBe(expected);
});
