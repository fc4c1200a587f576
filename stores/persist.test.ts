/*
 * Checks how a store's document is loaded and rewritten, with a sample store that has fields of
 * several saved kinds and with the storage's two methods spied on. `bound` gives a store whose
 * document has been read. Tests about changes made during the read call `loadStore` themselves and
 * await it only after the change. What was saved is judged by the texts passed to `setItem`,
 * parsed back in order.
 */
import { observable } from 'mobx';
import { keyValueStorage } from '@/platform/device/keyValueStorage';
import { defineStore } from './defineStore';
import { forget } from './forget';
import { loadStore } from './persist';
import { savedRecord } from './savedKinds';

/**
 * Makes a new record at each call, so no two stores share one. Only `sizes` is listed as saved;
 * `page` returns to 1 in a new run.
 */
const newFilters = () => ({ sizes: [] as string[], page: 1 });

class Sample {
  /**
   * Backs the accessor `id` below, which is saved like a field and tells the loader whose document
   * it is.
   */
  readonly #customer = observable.box<string | null>(null);
  count = 0;
  name: string | null = null;
  tags: string[] = [];
  seenAt: Date | string | null = null;
  style: Record<string, number> = {};
  answers: object | null = null;
  filters = newFilters();
  optional: ReturnType<typeof newFilters> | null = newFilters();
  quiet = false;
  unsaved = 0;

  constructor() {
    defineStore<Sample>(this, {
      changeInside: ['tags', 'style', 'filters'],
      unobserved: ['quiet'],
      keeps: ['count'],
      saved: {
        key: 'sample',
        fields: {
          count: 'plain',
          name: 'plain',
          tags: 'list',
          seenAt: 'whole',
          style: 'whole',
          answers: 'wholeWithGaps',
          filters: savedRecord(newFilters, ['sizes']),
          optional: savedRecord(newFilters, ['sizes'], { nullable: true }),
          quiet: 'plain',
          id: 'plain',
        },
      },
    });
  }

  /** Kept elsewhere. */
  get id() {
    return this.#customer.get();
  }

  set id(id: string | null) {
    this.#customer.set(id);
  }

  changeTwo() {
    this.count += 1;
    this.tags.push('a');
  }
}

const getItem = jest.spyOn(keyValueStorage, 'getItem');
const setItem = jest.spyOn(keyValueStorage, 'setItem');
const writes = () => setItem.mock.calls.map(([, text]) => JSON.parse(text));

/**
 * Without an argument the storage answers null, as before the first save, and the store keeps its
 * initial values.
 */
async function bound(stored?: unknown) {
  getItem.mockResolvedValue(stored === undefined ? null : JSON.stringify(stored));
  const store = new Sample();
  await loadStore(store);
  return store;
}

beforeEach(() => setItem.mockReset().mockResolvedValue());

test('what one run saves, the next one loads, without writing it again', async () => {
  const first = await bound();
  // Outside an action each assignment is a change of its own, hence several writes; the test takes
  // the last.
  Object.assign(first, { name: 'Lin', seenAt: new Date(0), optional: null, unsaved: 7 });
  first.style.weight = 50;
  first.filters = { sizes: ['M'], page: 3 };
  first.changeTwo();
  const document = writes().pop();
  expect(document.filters).toEqual({ sizes: ['M'] });
  expect(document).not.toHaveProperty('unsaved');

  setItem.mockClear();
  // The date returns as its ISO text, since JSON has no dates, and `page` is 1 again because 3 was
  // never saved.
  expect(await bound(document)).toMatchObject({
    count: 1,
    name: 'Lin',
    tags: ['a'],
    seenAt: '1970-01-01T00:00:00.000Z',
    style: { weight: 50 },
    filters: { sizes: ['M'], page: 1 },
    optional: null,
  });
  // Every field was untouched when the document was read, so the reaction waits for a change
  // instead of firing at once.
  expect(writes()).toEqual([]);
});

// The number is how many writes follow. One action changing two fields gives one, two bare
// assignments give two, and a change that leaves the document's text the same gives none.
test.each<[string, (store: Sample) => void, number]>([
  ['an action, handed on without its store', ({ changeTwo }) => changeTwo(), 1],
  ['two assignments', (store) => Object.assign(store, { count: 1, name: 'Lin' }), 2],
  ['a change inside a record', (store) => store.filters.sizes.push('M'), 1],
  ["a record's unsaved member", (store) => store.filters.page++, 0],
  ['an unsaved field', (store) => store.unsaved++, 0],
])('%s', async (_, change, count) => {
  change(await bound());
  expect(writes()).toHaveLength(count);
});

// Setting `quiet` triggers nothing by itself, but the text is built from all saved fields, so the
// write caused by `count` carries it.
test('an unobserved field is saved with the next change', async () => {
  const store = await bound();
  store.quiet = true;
  store.count = 1;
  expect(writes()).toMatchObject([{ quiet: true, count: 1 }]);
});

// Values of the wrong shape are dropped field by field, and members that aren't saved, such as
// `unsaved` or the record's `page`, are ignored even when stored.
test.each([
  [['no object']],
  [{ unsaved: 5, unknown: 1 }],
  [{ count: '3', name: {}, quiet: 1 }],
  [{ tags: null, style: null, filters: null }],
  [{ tags: {}, style: [1], seenAt: 5, optional: 'text' }],
  [{ filters: { sizes: 'M', page: 9 } }],
])('a stored %j changes nothing', async (stored) => {
  expect({ ...(await bound(stored)) }).toEqual({ ...new Sample() });
});

// Nulls are taken out of lists at any depth, while null members of objects, empty texts and zeros
// stay. Only `answers`, of the kind with gaps, keeps its null entry.
test.each([
  [{ tags: [null, 'a', null, ''] }, { tags: ['a', ''] }],
  [{ filters: { sizes: [null, 'M'] } }, { filters: { sizes: ['M'] } }],
  [{ style: { a: [{ b: [null, 0], c: null }] } }, { style: { a: [{ b: [0], c: null }] } }],
  [{ answers: { a: [null, 1] } }, { answers: { a: [null, 1] } }],
])('the lists of a stored %j load as %j', async (stored, loaded) => {
  expect(await bound(stored)).toMatchObject(loaded);
});

test('what has changed before it was read stays, and is written once', async () => {
  getItem.mockResolvedValue('{"name":"Lin","count":9,"tags":["b"],"style":{"weight":50}}');
  const store = new Sample();
  const loading = loadStore(store);
  // Null is also the initial value, so comparing values would miss this; that the field was
  // written is what protects it from "Lin".
  store.name = null;
  // A push assigns no field, so here the comparison with the initial value finds the change.
  store.tags.push('a');
  store.changeTwo();
  await loading;
  const saved = { name: null, count: 1, tags: ['a', 'a'], style: { weight: 50 } };
  expect(store).toMatchObject(saved);
  // Some fields were touched, so the document is written right after the read, merged: `style`
  // from the storage, the rest from the store.
  expect(writes()).toMatchObject([saved]);
});

test('of a record only what is saved has to be untouched, and only that is read', async () => {
  getItem.mockResolvedValue('{"filters":{"sizes":["M"]}}');
  const store = new Sample();
  const loading = loadStore(store);
  store.filters.page = 2;
  await loading;
  expect(store.filters).toEqual({ sizes: ['M'], page: 2 });
});

// `count` is listed under `keeps`, so its stored 9 still loads. The forgotten fields stay at their
// initial values, and the write removes hers from the storage.
test('a sign-out before the document is read takes her from it', async () => {
  getItem.mockResolvedValue('{"count":9,"name":"Lin","quiet":true,"id":"7"}');
  const store = new Sample();
  const loading = loadStore(store);
  forget(store);
  await loading;
  const left = { count: 9, name: null, quiet: false, id: null };
  expect(store).toMatchObject(left);
  expect(writes()).toMatchObject([left]);
});

// The ids 7 and 8 differ, so not even the untouched `name` is taken over, and the store's own
// values are written at once.
test("another's record is replaced", async () => {
  getItem.mockResolvedValue('{"id":"7","name":"Lin"}');
  const store = new Sample();
  const loading = loadStore(store);
  store.id = '8';
  await loading;
  expect(store).toMatchObject({ id: '8', name: null });
  expect(writes()).toMatchObject([{ id: '8', name: null }]);
});

describe('a read that fails', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  // Pauses start at 100 ms and grow by a tenth. With 5 seconds of failures the read at about 5.1
  // seconds succeeds, within the 5.6 allowed. With 60 seconds the start goes on after about 8.9,
  // while the reads continue until one succeeds at about 65.
  test.each([
    ['for seconds holds up the start hardly longer', 5000, 5600],
    ['for longer lets it go on', 60_000, 60_000],
  ])('%s, and nothing is written over what it holds', async (_, busy, longestWait) => {
    const start = Date.now();
    getItem.mockImplementation(async () => {
      if (Date.now() < start + busy) throw new Error('busy');
      return '{"count":9,"name":"Mei","tags":["b"]}';
    });
    const store = new Sample();
    const goOn = jest.fn();
    loadStore(store).then(goOn);
    store.name = 'Lin';
    await jest.advanceTimersByTimeAsync(longestWait);
    expect(goOn).toHaveBeenCalled();
    store.seenAt = 'today';
    // A fifth of the busy time more, 12 seconds in the long case, reaches the read that succeeds.
    await jest.advanceTimersByTimeAsync(busy / 5);
    // The very first write already holds the stored count, so none was made before the read.
    expect(writes()[0].count).toBe(9);
    expect(writes().pop()).toMatchObject({ count: 9, name: 'Lin', tags: ['b'], seenAt: 'today' });
  });
});

test('a damaged document is replaced by the next change, which a full disk may delay', async () => {
  getItem.mockResolvedValue('{"count":');
  const store = new Sample();
  await loadStore(store);
  expect(writes()).toEqual([]);
  // The rejected write is swallowed, and the next one carries `count` again because each write
  // holds the whole document.
  setItem.mockRejectedValueOnce(new Error('full'));
  store.count = 1;
  store.name = 'Lin';
  expect(writes()).toMatchObject([{ count: 1 }, { count: 1, name: 'Lin' }]);
});
