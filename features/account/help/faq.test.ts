/*
 * Checks which document the help centre shows, when it downloads another and which one it keeps.
 * `open` stands for one visit: `getFaqData` asks for the announced version, while the saved text
 * arrives only once the test calls `read`, so a test decides which comes first. A download is a
 * request of its own after the announcement. The last table feeds malformed documents to the
 * readers.
 */
import { keyValueStorage } from '@/platform/device/keyValueStorage';
import { rootStores } from '@/stores';
import { FaqStore } from '@/stores/app/FaqStore';
import { fakeService, settle } from '@/testing/fakeService';
import { builtInFaqData } from './builtInFaqData';
import { getFaqData } from './getFaqData';
import { readCategories, readQuestions } from './readFaq';

const announce = (version: number) => ({
  data: { faq_version: { __typename: 'FaqVersion', id: '1', version, url: 'https://faq.test/' } },
});

let network: ReturnType<typeof fakeService>;

/** Opens the help centre; its saved document is read only when the test says so. */
function open() {
  const onData = jest.fn();
  // Only a placeholder. The promise below runs its function at once, so `answer` is the real
  // `resolve` before `getFaqData` starts.
  let answer = (_text: string | null) => {};
  jest
    .spyOn(keyValueStorage, 'getItem')
    .mockReturnValue(new Promise((resolve) => (answer = resolve)));
  getFaqData(onData);
  const read = (text: string | null) => Promise.resolve(answer(text)).then(settle);
  return { onData, read };
}

const faq = (name: string) => ({
  questionsCategory: [{ title: name, type: 'rent' }],
  questionsData: { rent: [{ title: '问', content: ['答'] }] },
});
const saved = (faqVersion: number, faqData: object = faq('saved')) =>
  JSON.stringify({ faqData, faqVersion });

beforeEach(() => {
  network = fakeService();
  // Of a new start, which hasn't read its document.
  Object.defineProperty(rootStores, 'faqStore', { value: new FaqStore(), configurable: true });
});

// biome-ignore format: a table
test.each([
  ['nothing', null, builtInFaqData, 'downloaded'],
  ['a broken text', '{', builtInFaqData, 'downloaded'],
  ['an older one', saved(1), faq('saved'), 'downloaded'],
  ['one without questions', saved(1, {}), builtInFaqData, 'downloaded'],
  ['the same', saved(2), faq('saved'), 'saved'],
  ['a newer one', saved(3), faq('saved'), 'saved'],
])('version 2 is announced before %s has been read', async (_name, text, shown, kept) => {
  const { onData, read } = open();
  // The announcement is answered while the store is still unread, so `downloadNewer` has to wait
  // for it before it compares. Otherwise it would hold 2 against version 0 and download even where
  // 3 is saved.
  await (await network.request()).answer(announce(2));
  await read(text);
  await network.requests[1]?.answer(faq('downloaded'));

  // A single call, with what was there before the download: the new document is stored but not
  // handed over during this visit.
  expect(onData.mock.calls).toEqual([[shown]]);
  // One request is the announcement alone, two include the download.
  expect(network.requests).toHaveLength(kept === 'saved' ? 1 : 2);
  expect(rootStores.faqStore.faqData).toEqual(faq(kept));
});

test('a slow download never replaces a newer one', async () => {
  for (const version of [2, 3]) {
    await open().read(null);
    await (await network.request()).answer(announce(version));
  }
  // Requests 0 and 2 are the announcements, 1 and 3 the downloads. Version 3 is answered first;
  // when version 2 follows, `2 > 3` fails in the second comparison of `downloadNewer`, and it is
  // dropped.
  await (await network.request(3)).answer(faq('third'));
  await (await network.request(1)).answer(faq('second'));
  expect(rootStores.faqStore).toMatchObject({ faqData: faq('third'), faqVersion: 3 });
});

test('a download without questions leaves what stands', async () => {
  await open().read(null);
  await (await network.request()).answer(announce(2));
  await (await network.request(1)).answer({});
  // The version must stay 0 along with the data. Were it set to 2, the next opening would see
  // nothing newer and never fetch the questions.
  expect(rootStores.faqStore).toMatchObject({ faqData: null, faqVersion: 0 });
});

// biome-ignore format: a table
test.each([
  ['text', [], []],
  [{ questionsCategory: 'rent', questionsData: { rent: 'none' } }, [], []],
  [{ questionsCategory: [null, { title: {}, type: 'a' }] }, [{ title: '', type: 'a' }], []],
  [{ questionsData: { rent: [{ title: '问', content: '答' }, { content: [{}] }] } }, [], [{ title: '问', content: ['答'] }, { title: '', content: [] }]],
])('the document %j can be drawn', (document, categories, questions) => {
  expect(readCategories(document)).toEqual(categories);
  expect(readQuestions(document, 'rent')).toEqual(questions);
});
