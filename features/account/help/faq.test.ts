import { keyValueStorage } from '@/platform/device/keyValueStorage';
import { rootStores } from '@/stores';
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
  let answer = (_text: string | null) => {};
  jest
    .spyOn(keyValueStorage, 'getItem')
    .mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  getFaqData(onData);
  const read = (text: string | null) => Promise.resolve(answer(text)).then(settle);
  return { onData, read };
}

const saved = (faqVersion: number) => JSON.stringify({ faqData: { name: 'saved' }, faqVersion });

beforeEach(() => {
  network = fakeService();
  Object.assign(rootStores.faqStore, { faqData: null, faqVersion: 0 });
});

// biome-ignore format: a table
test.each([
  ['nothing', null, builtInFaqData, 'downloaded'],
  ['a broken text', '{', builtInFaqData, 'downloaded'],
  ['an older one', saved(1), { name: 'saved' }, 'downloaded'],
  ['the same', saved(2), { name: 'saved' }, 'saved'],
  ['a newer one', saved(3), { name: 'saved' }, 'saved'],
])('version 2 is announced before %s has been read', async (_name, text, shown, kept) => {
  const { onData, read } = open();
  await (await network.request()).answer(announce(2));
  await read(text);
  await network.requests[1]?.answer({ name: 'downloaded' });

  expect(onData.mock.calls).toEqual([[shown]]);
  expect(network.requests).toHaveLength(kept === 'saved' ? 1 : 2);
  expect(rootStores.faqStore.faqData).toEqual({ name: kept });
});

test('a slow download never replaces a newer one', async () => {
  for (const version of [2, 3]) {
    await open().read(null);
    await (await network.request()).answer(announce(version));
  }
  await (await network.request(3)).answer({ name: 'third' });
  await (await network.request(1)).answer({ name: 'second' });
  expect(rootStores.faqStore).toMatchObject({ faqData: { name: 'third' }, faqVersion: 3 });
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
