import type {
  NavigationAction,
  ParamListBase,
  Router,
  StackNavigationState,
} from '@react-navigation/native';
import { comparer } from 'mobx';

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

      if (action.type === 'NAVIGATE')
        return act(state, { payload: { ...action.payload, pop: true } });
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
  };
}
