/*
 * Reads the TypeScript files under this folder and lists each import that reaches into another
 * area outside its `kit` folder.
 */
import fs from 'node:fs';
import path from 'node:path';

test("an area imports from another area only what stands in that area's kit", () => {
  const files = fs.readdirSync(__dirname, { recursive: true, encoding: 'utf8' });
  const trespasses = files
    .filter((file) => /\.tsx?$/.test(file))
    .flatMap((file) => {
      const source = fs.readFileSync(path.join(__dirname, file), 'utf8');
      return [
        ...source.matchAll(/(?:from |import |import\(|require\()'(\.|@\/features\/)([^']*)'/g),
      ]
        .map(([, start, rest = '']) =>
          start === '.' ? path.join(path.dirname(file), start + rest) : rest,
        )
        .filter((target) => {
          // `@/features/tote-cart/kit/ToteCartActions` arrives without its prefix, giving area
          // `tote-cart` and folder `kit`. A target that starts with `..` lies outside the features
          // folder and is let through.
          const [area, folder] = target.split(path.sep);
          return area !== '..' && area !== file.split(path.sep)[0] && folder !== 'kit';
        })
        .map((target) => `${file} → ${target}`);
    });
  expect(trespasses).toEqual([]);
});
