import { backKey } from './backKey';

const history = {
  entries: [null] as unknown[],
  place: 0,
  get state() {
    return history.entries[history.place];
  },
  pushState(state: unknown) {
    history.place += 1;
    history.entries.splice(history.place, Number.POSITIVE_INFINITY, state);
  },
  go(steps: number) {
    queueMicrotask(() => {
      if (!(history.place + steps in history.entries)) return;
      history.place += steps;
      page.dispatchEvent(new Event('popstate'));
    });
  },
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

test("the browser's Back acts as the key, again and again, and needs no new entries", async () => {
  listen('navigator', () => true);
  const { length } = history.entries;
  for (let press = 0; press < 20; press += 1) {
    history.go(-1);
    // Some come before the last one is dealt with.
    if (press % 3 === 0) await new Promise(setImmediate);
  }
  await new Promise(setImmediate);
  expect(asked).toHaveLength(20);
  expect([history.place, history.entries.length]).toEqual([length - 1, length]);
});
