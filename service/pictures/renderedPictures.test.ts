/*
 * Checks how renderings are shared, dropped and repeated, by recording the keys that were really
 * rendered.
 */
import { renderedPictures } from './renderedPictures';

test('requests share a rendering, and the picture unused for longest makes room', async () => {
  const rendered = renderedPictures(20);
  const renderings: string[] = [];
  const ask = (key: string) =>
    rendered(key, async () => {
      renderings.push(key);
      return Buffer.alloc(10, key);
    });

  await Promise.all([ask('a'), ask('a')]);
  // The limit holds two pictures. Asking for "a" again makes "b" the oldest, so "c" displaces it
  // and the last "b" is rendered anew.
  for (const key of 'bacab') expect(await ask(key)).toEqual(Buffer.alloc(10, key));
  expect(renderings.join('')).toBe('abcb');
});

test('a failed rendering is tried again', async () => {
  const rendered = renderedPictures();
  await expect(rendered('a', () => Promise.reject(new Error('Busy.')))).rejects.toThrow('Busy.');
  expect(await rendered('a', async () => Buffer.from('a'))).toEqual(Buffer.from('a'));
});
