import {
  type NavigationAction,
  type ParamListBase,
  type Router,
  StackActions,
  type StackNavigationState,
} from '@react-navigation/native';
import { comparer } from 'mobx';
import { navigationRef } from './navigationRef';

type StackRouter<Action extends NavigationAction> = Router<
  StackNavigationState<ParamListBase>,
  Action
>;

const CLOSING_ACTIONS = ['GO_BACK', 'POP', 'POP_TO_TOP', 'REPLACE'];

/** The second tap of a double tap: a covered screen asks for the very screen that covers it. */
function isRepeated(
  { source, payload }: NavigationAction,
  { routes }: StackNavigationState<ParamListBase>,
) {
  const top = routes.at(-1);
  const { name, params } = payload as { name?: string; params?: object };
  return (
    !!source &&
    source !== top?.key &&
    name === top?.name &&
    comparer.structural(params, top?.params)
  );
}

/**
 * How our stacks differ from the toolkit's. `navigate` returns to an open screen of that name.
 * Closing acts from the screen that asked, not from the top one, and a closed screen can close
 * nothing: else a double tap or a late answer would take a second screen with it.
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

      if (action.type === 'NAVIGATE')
        return act(state, { payload: { ...action.payload, pop: true } });
      if (action.type === 'PUSH' && isRepeated(action, state)) return state;
      if (!action.source || !CLOSING_ACTIONS.includes(action.type)) return act(state);

      const index = state.routes.findIndex(({ key }) => key === action.source);
      // A source that was never ours is a screen of a nested navigator.
      if (index < 0) return everOpen.has(action.source) ? state : act(state);
      if (action.type === 'REPLACE') return act(state, { target: state.key });
      return act({ ...state, index, routes: state.routes.slice(0, index + 1) });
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
