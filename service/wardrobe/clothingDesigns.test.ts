/*
 * Checks the whole catalogue rather than samples: titles and looks must be unique, and each view
 * of each piece must be drawable. The pictures are turned into pixels by sharp, so the comparison
 * is about what can be seen and not about the SVG text. A new clothing row is covered without any
 * change here.
 */
import sharp from 'sharp';
import { clothingDesigns, restyle } from './clothingDesigns';
import type { View } from './Design';

/**
 * Listed by hand: the type rejects a wrong name but doesn't notice a missing one, so a new view
 * has to be added here to be tested.
 */
const VIEWS: View[] = ['front', 'detail', 'figure', 'cutout'];

/**
 * One pixel stands for 5 by 5 units of the drawing, which keeps rendering the full catalogue
 * quick. Raw output holds the bare pixel values, with no image encoding around them.
 */
const pixelsOf = (content: string) =>
  sharp(
    Buffer.from(
      `<svg xmlns="http://www.w3.org/2000/svg" width="40" height="60" viewBox="0 0 200 300">${content}</svg>`,
    ),
  )
    .raw()
    .toBuffer();

test('no two pieces share a title, restyled ones included', () => {
  // Ten titles for each design, its own and those of restyle 1 to 9. Restyling keeps the name, so
  // two rows with the same name and pattern can meet in one dye.
  const titles = clothingDesigns.flatMap((design) => [
    design.title,
    ...Array.from({ length: 9 }, (_, index) => restyle(design, index + 1).title),
  ]);
  // Keeps each title that has already occurred earlier in the list, so a failure prints the
  // repeated titles themselves.
  expect(titles.filter((title, index) => titles.indexOf(title) !== index)).toEqual([]);
});

test('no two pieces look alike, whatever their grounds', async () => {
  const pictures = await Promise.all(clothingDesigns.map(({ draw }) => pixelsOf(draw('cutout'))));
  // A Set compares buffers by identity and would count every one as different, so they are turned
  // into strings first.
  expect(new Set(pictures.map((pixels) => pixels.toString('base64'))).size).toBe(pictures.length);
});

test.each(VIEWS)('every piece has a whole %s picture', async (view) => {
  const sheets = clothingDesigns.map(({ title, draw }) => ({ title, content: draw(view) }));
  // The rasteriser drops a path with a bad number without a word.
  const broken = sheets.filter(({ content }) => /NaN|Infinity|undefined/.test(content));
  // Comparing titles instead of a count makes a failure name the broken pieces.
  expect(broken.map(({ title }) => title)).toEqual([]);
  // Rendering catches what the search for bad numbers can't: sharp rejects markup that it cannot
  // parse, and that fails the test.
  await Promise.all(sheets.map(({ content }) => pixelsOf(content)));
});
