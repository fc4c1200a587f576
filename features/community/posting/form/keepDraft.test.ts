/*
 * Checks through rootStores that keepDraft brings an unfinished post back in the next form about
 * the same item, and when it must not. The helpers open each form with a fresh PostDraft, as a
 * screen would, so the words that come back can only have come from the store.
 */
import { rootStores } from '@/stores';
import { forgetCustomer } from '@/stores/customer/forgetCustomer';
import { session } from '@/stores/customer/session';
import { loadStore } from '@/stores/persist';
import { keepDraft } from './keepDraft';
import { PostDraft } from './PostDraft';

async function openForm(about: string) {
  const draft = new PostDraft();
  const close = keepDraft(draft, about);
  // Restoring waits for the same load; a draft read before it would still be empty.
  await loadStore(rootStores.customerPhotosStore);
  return { draft, close };
}

async function write(about: string, content: string) {
  const { draft, close } = await openForm(about);
  // Stored at this assignment, by the reaction; close saves nothing itself.
  draft.content = content;
  close();
}

async function read(about: string) {
  const { draft, close } = await openForm(about);
  close();
  return draft.content;
}

test('each garment keeps its own post, the latest ten, until that is published or emptied', async () => {
  // As an earlier version saved it.
  const earlier = { about: 'dress', content: 'a dress', tags: [], photos: [], hasTagged: false };
  rootStores.customerPhotosStore.unfinishedPost = earlier;
  await write('shirt', 'a shirt');
  await write('skirt', 'a skirt');
  expect([await read('dress'), await read('shirt')]).toEqual(['a dress', 'a shirt']);

  await write('shirt', '');
  const { draft } = await openForm('skirt');
  draft.isPublished = true;
  expect([await read('dress'), await read('shirt'), await read('skirt')]).toEqual([
    'a dress',
    '',
    '',
  ]);

  // The dress is the one post left, so ten more make eleven and the oldest falls out; 1 is then
  // the oldest kept.
  for (let item = 1; item <= 10; item++) await write(String(item), 'more');
  expect([await read('dress'), await read('1')]).toEqual(['', 'more']);
});

test('it waits for her through an expiry, but not through a sign-out, and nobody else gets it', async () => {
  const visit = async (customerId: string) => {
    session.confirm(customerId);
    return [await read('scarf'), await read('belt')];
  };
  session.confirm('7');
  // As an earlier version saved it, which didn't say whose it was.
  rootStores.customerPhotosStore.unfinishedPost = [{ about: 'belt', content: 'a belt' }];
  await write('scarf', 'a scarf');
  forgetCustomer({ isExpired: true });
  expect(await visit('8')).toEqual(['', '']);
  // The one who signs out here is 8, so the posts of 7 must outlast it.
  forgetCustomer();
  expect(await visit('7')).toEqual(['a scarf', 'a belt']);
  forgetCustomer();
  expect(await visit('7')).toEqual(['', '']);
});

test('an activity that she has left stays left, and a later one takes her post', async () => {
  const { draft, close } = await openForm('coat');
  draft.offeredTopicId = '5';
  draft.content = 'a coat';
  // leftTopicId is kept but offeredTopicId isn't: 5 offered again equals the one left and gives
  // null, while 6 differs and counts.
  draft.leftTopicId = '5';
  close();
  const topics = async (offered: string) => {
    const next = await openForm('coat');
    next.draft.offeredTopicId = offered;
    next.close();
    return next.draft.topicId;
  };
  expect([await topics('5'), await topics('6')]).toEqual([null, '6']);
});
