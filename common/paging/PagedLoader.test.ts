/*
 * Drives a `PagedLoader` over `HeldPages`, with a service whose requests stay open until a test
 * settles them by hand. So a test chooses the order in which answers, failures, pulls and reloads
 * meet. Items are single letters, which lets a list be compared as a string, and `asked` gives the
 * page numbers sent so far. The real clock runs, except where fake timers skip the waits between
 * retries.
 */
import { HeldPages, type PageRules } from './HeldPages';
import { type LoaderSettings, PagedLoader } from './PagedLoader';
import { notOnPageBefore, onlyOnce, untilEmpty, whileFull } from './pagingRules';

type Item = { id: string };
type Settings = Partial<LoaderSettings<string | null> & PageRules<string | null, Item>>;

/**
 * Runs after a `setTimeout` of 0 that was set earlier, so a reload delayed by `sendSoon` has been
 * sent by then.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 0));

/** A list whose service answers when the test says so, with one letter an item. */
function startList(settings: Settings = {}) {
  const requests: {
    page: number;
    resolve(data: string | null): void;
    reject(why: string): void;
  }[] = [];
  const pages = new HeldPages<string | null, Item>(() => ({
    itemsOf: (letters) => [...(letters ?? '')].map((id) => ({ id })),
    hasMore: untilEmpty,
    ...settings,
  }));
  const list = new PagedLoader(pages, () => ({
    request: (page) =>
      new Promise<string | null>((resolve, reject) => requests.push({ page, resolve, reject })),
    ...settings,
  }));
  list.start();

  return {
    list,
    shown: () => list.items.map(({ id }) => id).join(''),
    asked: () => requests.map(({ page }) => page),
    // Settles the latest request by default; an index picks an older one, counted from 0 in the
    // order of sending.
    async answer(letters: string | null, request = -1) {
      requests.at(request)?.resolve(letters);
      await settled();
    },
    async fail(request = -1) {
      requests.at(request)?.reject('offline');
      await settled();
    },
  };
}

/**
 * Leaves request 0 answered with "ab" and request 1, for page 2, open.
 */
async function awaitingPage2(settings?: Settings) {
  const test = startList(settings);
  await test.answer('ab');
  test.list.loadMore();
  return test;
}

test('pages follow each other, one at a time, until the end rule stops them', async () => {
  const { list, answer, shown, asked } = await awaitingPage2({ hasMore: whileFull(2) });
  list.loadMore();
  await answer('c');
  list.loadMore();
  expect([shown(), asked(), list.isMore]).toEqual(['abc', [1, 2], false]);
});

// The second page adds only "c", as its "b" is dropped. So `notOnPageBefore` lets the "a" of "ac"
// in again, while `onlyOnce` finds both letters shown.
test.each([
  ['nothing', undefined, 'abbcac'],
  ['all that are shown', onlyOnce, 'abc'],
  ['those of the page before', notOnPageBefore, 'abca'],
])('drops as repeats %s', async (_name, dropRepeats, expected) => {
  const { list, answer, shown } = await awaitingPage2({ dropRepeats });
  await answer('bc');
  list.loadMore();
  await answer('ac');
  expect(shown()).toBe(expected);
});

test('an overtaken request changes nothing, by its answer or its failure', async () => {
  const { list, answer, fail, shown } = await awaitingPage2();
  list.startOver();
  // Without this pause the two reloads would merge into one request, and there would be no request
  // 2 to overtake.
  await settled();
  list.startOver();
  await settled();
  await answer('late', 1);
  await fail(2);
  expect([shown(), list.filtersRefresh, list.isLoading]).toEqual(['ab', true, true]);
  await answer('xy');
  expect([shown(), list.filtersRefresh, list.page]).toEqual(['xy', false, 2]);
});

test.each([
  // What it holds still belongs there.
  ['pull', 'failed', 'ab', { status: 'failing', refreshing: true }],
  ['pull', 'missing', 'ab', { status: 'missing', refreshing: false }],
  [undefined, 'failed', '', { status: 'failing', filtersRefresh: false }],
  [undefined, 'missing', '', { status: 'missing', filtersRefresh: false }],
] as const)(
  'after a start over (%s) whose page 1 is %s it shows "%s"',
  async (why, how, held, state) => {
    const onFailure = jest.fn();
    const { list, answer, fail, shown, asked } = await awaitingPage2({ onFailure });
    list.startOver(why);
    // The delayed reload has to go out on the real clock, before the fake one takes over.
    await settled();
    jest.useFakeTimers();
    for (let round = 0; round < 3; round++) {
      const settles = how === 'failed' ? fail() : answer(null);
      // `settled` waits on the faked `setTimeout` here, so the clock must move before the promise
      // is awaited. The same step brings the next request for page 1.
      await jest.advanceTimersByTimeAsync(9000);
      await settles;
    }
    expect([shown(), list]).toEqual([held, expect.objectContaining(state)]);
    // Pages 1 and 2, the reload's page 1, and one repeat after each of the three rounds. The last
    // is still open and gets its answer below.
    expect([asked(), onFailure.mock.calls.length]).toEqual([[1, 2, 1, 1, 1, 1], 1]);

    const settles = answer('xy');
    await jest.advanceTimersByTimeAsync(1);
    await settles;
    jest.useRealTimers();
    expect([shown(), list.status, list.refreshing]).toEqual(['xy', 'found', false]);
  },
);

test('a later page that has failed is left to the end of the list', async () => {
  const { list, answer, fail, asked, shown } = await awaitingPage2();
  await fail();
  expect(list.isLoading).toBe(false);
  // The failure left `page` at 2, so the same page is asked for again.
  list.loadMore();
  await answer('c');
  expect([asked(), shown()]).toEqual([[1, 2, 2], 'abc']);
});

test.each([
  ['overtakeLaterPage', [1], [1, 2, 1]],
  ['overtake', [1, 1], [1, 2, 1]],
  ['ignore', [1], [1, 2]],
] as const)('a pull with the rule %s', async (pull, duringPage1, duringPage2) => {
  const first = startList({ pull });
  first.list.startOver('pull');
  const second = await awaitingPage2({ pull });
  second.list.startOver('pull');
  expect([first.asked(), second.asked()]).toEqual([duringPage1, duringPage2]);

  await first.answer('xy');
  await second.answer('xy');
  // Under "ignore" the open request is still the one for page 2, so "xy" follows "ab".
  expect(second.shown()).toBe(pull === 'ignore' ? 'abxy' : 'xy');
  expect([first.list.refreshing, second.list.refreshing]).toEqual([false, false]);
});

test.each([
  ['ab', 'abc', [1, 2, 1]],
  ['xb', 'xb', [1, 2, 1]],
  // As long as before, it wouldn't report its end again.
  ['xyz', 'xyz', [1, 2, 1, 2]],
])('when she is back, a first page of "%s" leaves "%s"', async (letters, shownThen, pages) => {
  const { list, answer, shown, asked } = await awaitingPage2();
  await answer('c');
  // The list holds three items and its next page is 3. "ab" matches its first page and changes
  // nothing, "xb" replaces it with two items, and "xyz" with three again, so the loader itself
  // asks for page 2.
  list.askAgain();
  await answer(letters);
  expect([shown(), asked()]).toEqual([shownThen, pages]);
});

test('where she has not read to the end of page 1, another one neither moves her nor brings page 2', async () => {
  const onReplace = jest.fn();
  const { list, answer, shown, asked } = startList({ onReplace });
  await answer('ab');
  list.askAgain();
  await answer('xa');
  // The next page was still 2, so the equal length doesn't matter. The one `onReplace` comes from
  // the first arrival; the second keeps her place.
  expect([shown(), asked(), onReplace.mock.calls.length]).toEqual(['xa', [1, 1], 1]);
});

test('of a list grown old she keeps her place, until she is back at the top', async () => {
  let scrolled = () => {};
  const scroll = {
    isFarDown: true,
    returnToTop() {},
    listen(listener: (offset: number) => void) {
      scrolled = () => listener(0);
      return () => undefined;
    },
  };
  const scrollTo = (isFarDown: boolean) => {
    scroll.isFarDown = isFarDown;
    scrolled();
  };
  const { list, answer, shown, asked } = startList({ scroll });
  await answer('ab');
  // Far down, `renew` only marks the list as old.
  list.renew();
  scrollTo(true);
  expect(asked()).toEqual([1]);

  scrollTo(false);
  // She has read on before it comes.
  scrollTo(true);
  // The beginning differs, but she is far down again: the answer is dropped and the list marked as
  // old once more.
  await answer('xab');
  expect([shown(), asked()]).toEqual(['ab', [1, 1]]);
  scrollTo(false);
  await answer('xab');
  scrollTo(false);
  expect([shown(), asked()]).toEqual(['xab', [1, 1, 1]]);
});

test('several reasons to start over are one request, and drop what was on its way', async () => {
  const { list, answer, shown, asked } = await awaitingPage2();
  list.startOver();
  list.startOver();
  list.loadMore();
  expect(asked()).toEqual([1, 2]);
  await answer('old');
  expect([shown(), asked()]).toEqual(['ab', [1, 2, 1]]);
});

test('a screen that is gone takes no answer and sends nothing', async () => {
  const { list, answer, shown, asked } = await awaitingPage2();
  list.startOver();
  list.stop();
  // Two guards are at work: the first reload's timer finds its request cleared by `stop`, the
  // second's is turned away in `send`.
  list.startOver();
  await answer('cd');
  expect([shown(), asked()]).toEqual(['ab', [1, 2]]);
});

test('after a page that adds nothing it goes on by itself, three times at most', async () => {
  const { list, answer, asked } = await awaitingPage2({ dropRepeats: onlyOnce });
  // Pages 2 to 4 add nothing and each sends the next; page 5 is the fourth in vain and ends it.
  // The fifth answer meets a promise that is already resolved.
  for (let round = 0; round < 5; round++) await answer('ab');
  expect([asked(), list.isLoading]).toEqual([[1, 2, 3, 4, 5], false]);
});

// Each word is what she takes out before a page is asked for; the service still shows capitals on it.
test.each(['b', 'a bcd', 'ab, d ef', 'ABC', 'bC, D a'])(
  'of a list from which she takes "%s" she sees all the others',
  async (removals) => {
    // "ab, d ef" gives "ab", "", "d" and "ef"; the empty word is a round without removals.
    const words = removals.split(/[ ,]/);
    const gone = new Set<string>();
    let known = 0;
    let held = [...'abcdefghijkl'];
    const { list, answer, asked, shown } = startList({
      hasMore: whileFull(3),
      dropRepeats: onlyOnce,
      // Without an answer it counts what she has taken out, with one what the service had left out
      // by then.
      countGone: (page) => (page === undefined ? gone.size : known),
    });

    await answer('abc');
    for (let round = 0; round < 12 && list.isMore; round++) {
      const word = words[round] ?? '';
      for (const letter of word.toLowerCase()) gone.add(letter);
      // A capital keeps its letter for this round alone: the next word lacks it, and the letter
      // goes.
      held = held.filter((letter) => !gone.has(letter) || word.includes(letter.toUpperCase()));
      known = 12 - held.length;
      list.loadMore();
      // After "b", page 2 is asked for as 2 - ceil(1 / 3) = 1. The service answers "acd" and
      // `onlyOnce` adds "d", which number 2, with "efg", would have skipped.
      const end = (asked().at(-1) ?? 0) * 3;
      await answer(held.slice(end - 3, end).join(''));
    }
    expect(shown()).toBe('abcdefghijkl');
  },
);
