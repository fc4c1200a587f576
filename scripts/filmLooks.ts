// Films the looks of the local service's stylist into assets/videos/looks/.
// Usage: npx tsx scripts/filmLooks.ts [name…], such as "101_2"; all without a name.
// Their drawings are made from the catalogue, so only the films and first frames are kept.
import { execFileSync } from 'node:child_process';
import { rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { drawLookFilm } from '../service/areas/styling/drawLookFilm';
import { sampleOutfits } from '../service/areas/styling/sampleOutfits';

const wanted = process.argv.slice(2);
const outfits = sampleOutfits
  .flatMap((pick) => pick.outfits)
  .filter(({ name }) => wanted.length === 0 || wanted.includes(name));
const drawingOf = (name: string) => path.join(__dirname, `../assets/videos/looks/${name}.svg`);

for (const outfit of outfits) writeFileSync(drawingOf(outfit.name), drawLookFilm(outfit));
try {
  const films = outfits.map(({ name }) => `looks/${name}`);
  execFileSync('node', [path.join(__dirname, 'renderGuideVideo.js'), ...films], {
    stdio: 'inherit',
  });
} finally {
  for (const { name } of outfits) rmSync(drawingOf(name));
}
