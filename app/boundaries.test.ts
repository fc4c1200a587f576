// Which file may import which. The linter sees only an import's text, not where it leads.
import fs from 'node:fs';
import path from 'node:path';

interface Import {
  file: string;
  /** As it is written. */
  text: string;
  /** From the project's folder, without an extension. */
  target: string;
  isTypeOnly: boolean;
}

const ROOT = path.join(__dirname, '..');

/** The folders of the app, and what each may import besides its own files. */
const FLOORS: Record<string, string[]> = {
  app: ['features', 'common', 'stores', 'api', 'platform', 'assets'],
  features: ['common', 'stores', 'api', 'platform', 'assets'],
  common: ['stores', 'api', 'platform', 'assets'],
  stores: ['api', 'platform', 'assets', 'package.json'],
  api: ['platform'],
  platform: [],
};

const IMPORT =
  /(?:(import type|export type)\b[^;']*?from |(typeof )import\(|from |import |import\(|require\(|jest\.\w+\()'((?:\.|@\/)[^']*)'/g;

const files = [...Object.keys(FLOORS), 'service', 'e2e', 'testing']
  .flatMap((folder) =>
    fs
      .readdirSync(path.join(ROOT, folder), { recursive: true, encoding: 'utf8' })
      .map((file) => [folder, ...file.split(path.sep)].join('/')),
  )
  .filter((file) => /\.tsx?$/.test(file));

function importsOf(file: string): Import[] {
  const source = fs.readFileSync(path.join(ROOT, file), 'utf8');
  return [...source.matchAll(IMPORT)].map(([, typeKeyword, typeQuery, text = '']) => ({
    file,
    text,
    target: text.startsWith('@/') ? text.slice(2) : path.posix.join(file, '..', text),
    isTypeOnly: Boolean(typeKeyword || typeQuery),
  }));
}

const floorOf = (file: string) => file.split('/')[0] ?? '';
const areaOf = (file: string) => file.match(/^features\/[^/]+/)?.[0] ?? floorOf(file);
const leavesArea = ({ file, target }: Import) => areaOf(file) !== areaOf(target);

const all = files.flatMap(importsOf);
// A test may draw its subject inside the app's layers, or run it against the local service.
const shipped = all.filter(({ file }) => floorOf(file) in FLOORS && !/\.test\.tsx?$/.test(file));

test.each<[string, Import[], (found: Import) => boolean]>([
  [
    'imports point down',
    shipped,
    ({ file, target }) =>
      floorOf(target) !== floorOf(file) && !FLOORS[floorOf(file)]?.includes(floorOf(target)),
  ],
  [
    "an area imports from another area only what stands in that area's kit",
    all.filter(({ file }) => floorOf(file) === 'features'),
    (found) => leavesArea(found) && /^features\/[^/]+\/(?!kit\/)/.test(found.target),
  ],
  [
    "an area's kit/ imports nothing from the rest of its area",
    shipped.filter(({ file }) => /^features\/[^/]+\/kit\//.test(file)),
    (found) => !leavesArea(found) && !found.target.startsWith(`${areaOf(found.file)}/kit/`),
  ],
  [
    'from outside api/, only types are imported from the service groups',
    shipped.filter(leavesArea),
    ({ target, isTypeOnly }) => target.startsWith('api/groups/') && !isTypeOnly,
  ],
  [
    'areas know the gateway only by way of common/requests/',
    shipped.filter(({ file }) => floorOf(file) === 'features'),
    ({ target, isTypeOnly }) => target === 'api/gateway' && !isTypeOnly,
  ],
  [
    'an import begins with @/ exactly when it leaves its area',
    all,
    (found) => found.text.startsWith('@/') !== leavesArea(found),
  ],
])('%s', (_, imports, isTrespass) => {
  expect(imports).not.toEqual([]);
  expect(imports.filter(isTrespass).map(({ file, text }) => `${file} → ${text}`)).toEqual([]);
});

// Nothing else checks the first of the two names: a require() is of any type.
test("a file that is loaded late has that file's own type", () => {
  const late = /require\('((?:\.|@\/(?!assets\/))[^']*)'\)(?:\s+as typeof import\('([^']+)'\))?/g;
  const found = [...new Set(shipped.map(({ file }) => file))].flatMap((file) => [
    ...fs.readFileSync(path.join(ROOT, file), 'utf8').matchAll(late),
  ]);
  expect(found).not.toEqual([]);
  expect(found.filter(([, loaded, typed]) => loaded !== typed).map(([text]) => text)).toEqual([]);
});

test.each([
  ['areas', /^features\/[^/]+/],
  ['the folders of common/', /^common\/[^/.]+/],
])('%s stand on each other in one direction', (_, name) => {
  const placeOf = (file: string) => file.match(name)?.[0] ?? '';
  const below = (place: string) =>
    new Set(
      shipped.filter(({ file }) => placeOf(file) === place).map(({ target }) => placeOf(target)),
    );
  /** Takes away the places that need none of the others, until only rings are left. */
  const findRings = (places: string[]): string[] => {
    const rest = places.filter((place) =>
      places.some((other) => other !== place && below(place).has(other)),
    );
    return rest.length < places.length ? findRings(rest) : rest;
  };
  const places = files.map(placeOf).filter(Boolean);
  expect(findRings([...new Set(places)])).toEqual([]);
});

/** Every file that a floor loads, through whatever files between, with the way that leads to it. */
function loadedBy(floor: string) {
  const known = new Set(files);
  const loads = shipped.filter(({ isTypeOnly }) => !isTypeOnly);
  const ways = new Map<string, string>();
  for (const { file } of loads) if (floorOf(file) === floor) ways.set(file, file);

  // A map's iteration also visits what is added on the way.
  for (const [from, way] of ways) {
    for (const { target } of loads.filter(({ file }) => file === from)) {
      for (const ending of ['.ts', '.tsx', '.web.ts', '.web.tsx', '/index.ts']) {
        const file = target + ending;
        if (known.has(file) && !ways.has(file)) ways.set(file, `${way} → ${file}`);
      }
    }
  }
  return [...ways];
}

test.each([
  ['api', 'store', /^stores\//],
  ['stores', 'view', /\.tsx$/],
])('%s/ loads no %s, not even by way of another file', (floor, _, forbidden) => {
  const trespasses = loadedBy(floor).filter(([file]) => forbidden.test(file));
  expect(trespasses.map(([, way]) => way)).toEqual([]);
});
