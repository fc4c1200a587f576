import { backKey } from './backKey';

const history = {
  state: null as unknown,
  pushState: jest.fn((state) => {
    history.state = state;
  }),
};
const page = Object.assign(new EventTarget(), { history });
const removers: (() => void)[] = [];
const asked: string[] = [];

function listen(name: string, handle: () => boolean) {
  const remove = backKey.listen(() => {
    asked.push(name);
    return handle();
  });
  removers.push(remove);
  return remove;
}

const pressKey = (key: object) => page.dispatchEvent(Object.assign(new Event('keydown'), key));

beforeAll(() => Object.assign(globalThis, { window: page }));
afterEach(() => {
  for (const remove of removers.splice(0)) remove();
  asked.length = 0;
});

test('asks the newest handler first, until one handles the key', () => {
  listen('navigator', () => true);
  listen('panel', () => true);
  listen('screen', () => false);
  pressKey({ key: 'Escape' });
  expect(asked).toEqual(['screen', 'panel']);
});

test('skips a handler that was removed earlier in the same round', () => {
  listen('navigator', () => true);
  const removePanel = listen('panel', () => true);
  listen('screen', () => {
    removePanel();
    return false;
  });
  pressKey({ key: 'Escape' });
  expect(asked).toEqual(['screen', 'navigator']);
});

test.each([
  { key: 'Enter' },
  { key: 'Escape', isComposing: true },
  { key: 'Escape', repeat: true },
])('ignores %j', (key) => {
  listen('navigator', () => true);
  pressKey(key);
  expect(asked).toEqual([]);
});

test("the browser's Back acts as the key, again and again", () => {
  listen('navigator', () => true);
  for (let presses = 0; presses < 2; presses++) {
    expect(history.state).not.toBeNull();
    history.state = null;
    page.dispatchEvent(new Event('popstate'));
  }
  expect(asked).toEqual(['navigator', 'navigator']);
});
