import {
  CommonActions,
  StackActions,
  type StackNavigationState,
  StackRouter,
} from '@react-navigation/native';
import { stackRouter } from './stackRouter';

const { goBack, navigate } = CommonActions;
const { pop, popToTop, push, replace } = StackActions;

const options = { routeNames: ['A', 'B', 'C', 'D'], routeParamList: {}, routeGetIdList: {} };
const from = <Action>(source: string, action: Action) => ({ ...action, source });

// biome-ignore format: one line a case
test.each([
  ['navigate returns to an open screen', [navigate('B')], 'A B'],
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
  const router = { ...original, ...stackRouter(original) };
  const routes = ['A', 'B', 'C'].map((name) => ({ key: name, name }));
  let state = { ...original.getInitialState(options), routes, index: 2 } as StackNavigationState<{ [name: string]: undefined }>;

  for (const action of actions) {
    state = (router.getStateForAction(state, action, options) ?? state) as typeof state;
  }
  expect(state.routes.map(({ name }) => name).join(' ')).toBe(expected);
});
