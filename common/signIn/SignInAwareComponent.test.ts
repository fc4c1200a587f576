/*
 * Changes the customer id in the store and records which hooks a screen hears. The screen is never
 * mounted: creating it already starts the watching, and componentWillUnmount is called by hand to
 * end it.
 */
import { rootStores } from '@/stores';
import { SignInAwareComponent } from './SignInAwareComponent';

const { currentCustomerStore } = rootStores;
let heard: string[];
let screen: Screen;

class Screen extends SignInAwareComponent {
  override onSignIn() {
    // The store still holds the previous id here: going from 1 to 2 records "in, was 1".
    heard.push(`in, was ${currentCustomerStore.id}`);
  }
  override onSignOut() {
    heard.push('out');
  }
}

beforeEach(() => {
  currentCustomerStore.id = null;
  heard = [];
  screen = new Screen({});
});
afterEach(() => screen.componentWillUnmount());

test.each([
  [['1', '1'], ['in, was null']],
  [
    ['1', '2'],
    ['in, was null', 'in, was 1'],
  ],
  [
    ['1', null, '', null],
    ['in, was null', 'out'],
  ],
])('the ids %j are heard as %j', (ids, expected) => {
  // Setting the same id again is silent, and so is going from null to an empty id.
  for (const id of ids) currentCustomerStore.id = id;
  expect(heard).toEqual(expected);
});

test('a screen that throws keeps nobody from signing in', () => {
  jest.spyOn(console, 'error').mockImplementationOnce(() => {});
  screen.onSignIn = () => {
    throw new Error('broken screen');
  };
  currentCustomerStore.id = '1';
  expect(currentCustomerStore.id).toBe('1');
});

test('a screen that has gone hears nothing', () => {
  // afterEach calls this a second time, so disposing twice must do no harm.
  screen.componentWillUnmount();
  currentCustomerStore.id = '1';
  expect(heard).toEqual([]);
});
