/*
 * Checks in two tables which query an address gets and which addresses come back unchanged.
 */
import { getCurrentImageUrl } from './getCurrentImageUrl';

const photo = 'https://pictures.test/a.jpg';

// Each row holds the arguments and the text expected after the photo's address. 331.2 is rounded
// up to 332, and the 4096 limit stands in only where a photo has no width.
test.each<[Parameters<typeof getCurrentImageUrl>, string]>([
  [[photo], ''],
  [[photo, undefined, true], '?imageMogr2/quality/75'],
  [[photo, 331.2], '?imageMogr2/thumbnail/332x'],
  [[photo, 300, true, true], '?imageMogr2/auto-orient/thumbnail/300x/quality/75'],
  [[photo, undefined, false, true], '?imageMogr2/auto-orient/thumbnail/4096x4096%3E'],
  [[`${photo}?v=2`, 300], '?imageMogr2/thumbnail/300x&v=2'],
  [[`${photo}#top`, 300], '?imageMogr2/thumbnail/300x#top'],
])('%j asks for "%s"', (request, query) => {
  expect(getCurrentImageUrl(...request)).toBe(photo + query);
});

// The call asks for a width, compression and a photo, so an address that took a query would
// change.
test.each([
  'file:///photos/a.jpg',
  'data:image/png;base64,AAAA',
  'blob:https://app.test/1',
  '/assets/images/logo.png',
  `${photo}?imageView2/1/w/500`,
  `${photo}?imageMogr2/thumbnail/500x`,
])('%s stays as it is', (address) => {
  expect(getCurrentImageUrl(address, 300, true, true)).toBe(address);
});
