import {
  type NavigationAction,
  type ParamListBase,
  type Router,
  StackActions,
  type StackNavigationState,
} from '@react-navigation/native';
import findLastIndex from 'lodash/findLastIndex';
import { navigationRef } from '@/common/navigation/navigationRef';
import { routeTable } from '@/common/navigation/routeTable';

type StackRouter<Action extends NavigationAction> = Router<State, Action>;

const CLOSING_ACTIONS = ['GO_BACK', 'POP', 'POP_TO_TOP', 'REPLACE'];

type State = StackNavigationState<ParamListBase>;
type Opening = { name?: string; params?: object; pop?: boolean };

const nameThing = ({ name = '', params }: Opening) =>
  // A link brings ids as text.
  String(routeTable[name]?.shows?.(params ?? {}));

const showsSame = (one: Opening, other: Opening) =>
  one.name === other.name && nameThing(one) === nameThing(other);

/** The second tap of a double tap: a covered screen asks for the very screen that covers it. */
function isRepeated({ source, payload }: NavigationAction, { routes }: State) {
  const top = routes.at(-1);
  return !!source && !!top && source !== top.key && showsSame(payload as Opening, top);
}

function navigate<Result>(
  action: NavigationAction,
  state: State,
  act: (from: State, change: Partial<NavigationAction>) => Result,
) {
  const opening = action.payload as Opening;
  const openOn = (routes: State['routes'], type: 'PUSH' | 'NAVIGATE') =>
    act({ ...state, routes, index: routes.length - 1 }, { type });

  // The first holds the tabs, which stay.
  if (opening.pop === false && opening.name !== state.routes[0]?.name) {
    if (isRepeated(action, state)) return state;
    return openOn(
      state.routes.filter((route) => !showsSame(opening, route)),
      'PUSH',
    );
  }
  const place = findLastIndex(state.routes, (route) => showsSame(opening, route));
  if (place < 0) return openOn(state.routes, 'PUSH');
  return openOn(state.routes.slice(0, place + 1), 'NAVIGATE');
}

/**
 * How our stacks differ from the toolkit's. `navigate` returns to the open screen that shows the same
 * thing. With `pop: false` that is made anew and opens on top of all others.
 * Closing acts from the screen that asked. What lies on top of it stays, as she may have opened it
 * while an answer or a countdown was still on its way. And a closed screen can close nothing: else
 * a double tap would take a second one with it.
 */
export function stackRouter<Action extends NavigationAction>(
  original: StackRouter<Action>,
): Partial<StackRouter<Action>> {
  const everOpen = new Set<string>();

  return {
    getStateForAction(state, action, options) {
      const act = (from: typeof state, change?: Partial<NavigationAction>) =>
        original.getStateForAction(from, { ...action, ...change }, options);
      for (const { key } of state.routes) everOpen.add(key);

      if (action.type === 'NAVIGATE') return navigate(action, state, act);
      if (action.type === 'PUSH' && isRepeated(action, state)) return state;
      if (!action.source || !CLOSING_ACTIONS.includes(action.type)) return act(state);

      const index = state.routes.findIndex(({ key }) => key === action.source);
      // A source that was never ours is a screen of a nested navigator.
      if (index < 0) return everOpen.has(action.source) ? state : act(state);
      if (action.type === 'REPLACE') return act(state, { target: state.key });
      const left = act({ ...state, index, routes: state.routes.slice(0, index + 1) });
      const onTop = state.routes.slice(index + 1);
      if (!left || onTop.length === 0) return left;
      const routes = [...left.routes, ...onTop] as typeof state.routes;
      return { ...state, routes, index: routes.length - 1 };
    },

    // The toolkit would close what lies over a tab without asking it. A form must be able to object.
    getStateForRouteFocus(state, key) {
      const covering = state.index - state.routes.findIndex((route) => route.key === key);
      const close = { ...StackActions.pop(covering), target: state.key, source: undefined };
      if (covering > 0 && covering <= state.index) navigationRef.dispatch(close);
      return state;
    },
  };
}
