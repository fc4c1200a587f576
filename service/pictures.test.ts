/*
 * Requests pictures from a test client under the addresses that the address builders produce, so
 * builders and drawing code are checked against each other. Sharp reads the real format and size
 * from the returned bytes instead of trusting the headers. Further tests cover missing pictures,
 * escaped text, the marks in photo names, and that the accessories' pictures all differ.
 */
import sharp from 'sharp';
import { getCurrentImageUrl, withImageQuery } from '@/common/ui/pictures/getCurrentImageUrl';
import { accessories, inSampleSize } from './areas/catalogue/sampleProducts';
import { ownAddress } from './core/ownAddress';
import {
  brandMark,
  customerPhoto,
  defaultPicture,
  feedIcon,
  productPhoto,
  scene,
} from './pictures/addresses';
import { testClient } from './testClient';

/**
 * The order matters: the expected marks further down are listed by position in this array.
 */
const VIEWS = ['front', 'detail', 'figure', 'cutout'] as const;
const productOf = (id: string) => inSampleSize(id).product;
const giant = productPhoto(productOf('101'), 'front', 'giant');
const banner = { productIds: ['101', '113'], width: 750, height: 300 };

async function pictureClient() {
  const { get } = await testClient();
  // The builders give absolute addresses while the client is asked for a path, so the service's
  // own prefix is cut off. An address that is already a path passes through unchanged.
  return (address: string) => get(address.replace(ownAddress(''), ''));
}

// Photos keep their 2:3 shape whatever is asked: a width of 332 gives a height of 498, and a
// request for 200×200 still gives 200×300. A width of 90,000 stops at 1600. Scenes scale likewise:
// 750×300 at a width of 500 is 500×200. Titles and brand names come as SVG only while large enough
// to read; below that the answer is WebP, even under an address ending in .svg.
test.each([
  ['a photo', giant, 'webp 500×750'],
  ['its large form', giant.replace('giant_', 'zoom_'), 'webp 1200×1800'],
  ['a photo in the asked width', getCurrentImageUrl(giant, 332, true, true), 'webp 332×498'],
  ['a photo for sharing', withImageQuery(giant, 'imageView2/1/w/200/h/200'), 'webp 200×300'],
  ['a photo in a huge width', getCurrentImageUrl(giant, 90_000), 'webp 1600×2400'],
  ['a scene', scene(banner), 'webp 750×300'],
  [
    'a scene with a title',
    getCurrentImageUrl(scene({ ...banner, title: '秋' }), 500),
    'svg 500×200',
  ],
  [
    'its thumbnail, too small for letters',
    getCurrentImageUrl(scene({ ...banner, title: '秋' }), 100),
    'webp 100×40',
  ],
  ['a scene of accessories', scene({ ...banner, productIds: ['113', '114'] }), 'webp 750×300'],
  ['a scene of nothing', scene({ ...banner, productIds: [] }), 'webp 750×300'],
  ["a customer's photo", customerPhoto(['102', '104', '115'], 3), 'webp 600×900'],
  ["a brand's mark", brandMark('Kite & Kin', 200), 'svg 200×200'],
  ['a small one without its name', brandMark('Kite & Kin', 135), 'webp 135×135'],
  ['an icon', feedIcon('hot'), 'webp 72×72'],
  ['the default picture', defaultPicture(), 'webp 200×200'],
])('%s has its format and size', async (_name, address, expected) => {
  const { bytes, headers } = await (await pictureClient())(address);
  const { format, width, height } = await sharp(bytes).metadata();
  // Compares format and size as one string, so a failure shows all three values. The content type
  // below is matched in part, because SVG is served as image/svg+xml.
  expect(`${format} ${width}×${height}`).toBe(expected);
  expect(headers['content-type']).toContain(`image/${format}`);
  // At least five digits means 10,000 seconds or more; an hour, 3600, would fail.
  expect(headers['cache-control']).toMatch(/max-age=\d{5}/);
});

// An unknown product, an unknown view, a height of zero, and a name that every plain object
// inherits, which a careless lookup in a table of icons would find.
test.each([
  '/pictures/products/9999999/giant_front.webp',
  '/pictures/products/101/giant_back.webp',
  '/pictures/scenes/750/0?products=101',
  '/pictures/icons/constructor.webp',
])('%s is missing, and no cache may keep that', async (address) => {
  const { status, headers } = await (await pictureClient())(address);
  expect([status, headers['cache-control']]).toEqual([404, undefined]);
});

test.each([
  scene({ ...banner, title: '<script>', subtitle: '<script>' }),
  brandMark('<script>', 200),
])('%s escapes its text', async (address) => {
  const { body } = await (await pictureClient())(address);
  expect(body).toContain('&#60;script&#62;');
  expect(body).not.toContain('<script');
});

// The pattern allows nothing between the opening svg tag, one embedded bitmap and the first text,
// so any figure left as vector shapes would break the match.
test('a phone draws only the letters of a scene, not its figures', async () => {
  const { body } = await (await pictureClient())(scene({ ...banner, title: '秋' }));
  expect(body).toMatch(/^<svg [^>]*><image [^>]*base64[^>]*><text/);
});

test.each([
  ['a dress', '101', ['', '_CU', '', '']],
  ['a bag', '113', ['', '_CU', '', '']],
  ['a hat', '115', ['', '_CU', 'OM', '']],
  ['a scarf', '116', ['', '_CU', 'OM', '']],
])('the photos of %s bear the marks that the app looks for', (_name, id, marks) => {
  // An address without a mark has no match and yields an empty string, which keeps its place in
  // the list of four.
  const markOf = (address: string) => address.match(/_CU|OM/g)?.join() ?? '';
  expect(VIEWS.map((view) => markOf(productPhoto(productOf(id), view, 'giant')))).toEqual(marks);
});

test('every view of every accessory renders, and no two are alike', async () => {
  const get = await pictureClient();
  const addresses = accessories.flatMap((product) =>
    VIEWS.map((view) => productPhoto(product, view, 'thumb')),
  );
  const answers = await Promise.all(addresses.map(get));
  // Filters the addresses instead of checking a count, so a failure names the pictures that didn't
  // render.
  expect(addresses.filter((_, index) => answers[index]?.status !== 200)).toEqual([]);
  // Buffers with equal content are still different objects to a Set, so the bytes are compared as
  // base64 strings. One duplicate makes the set smaller than the list.
  expect(new Set(answers.map(({ bytes }) => bytes.toString('base64'))).size).toBe(addresses.length);
});
