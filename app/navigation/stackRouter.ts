import type {
  NavigationAction,
  ParamListBase,
  Router,
  StackNavigationState,
} from '@react-navigation/native';

type StackRouter<Action extends NavigationAction> = Router<
  StackNavigationState<ParamListBase>,
  Action
>;

const CLOSING_ACTIONS = ['GO_BACK', 'POP', 'POP_TO_TOP', 'REPLACE'];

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
      if (!action.source || !CLOSING_ACTIONS.includes(action.type)) return act(state);

      const index = state.routes.findIndex(({ key }) => key === action.source);
      // A source that was never ours is a screen of a nested navigator.
      if (index < 0) return everOpen.has(action.source) ? state : act(state);
      if (action.type === 'REPLACE') return act(state, { target: state.key });
      return act({ ...state, index, routes: state.routes.slice(0, index + 1) });
    },
  };
}
