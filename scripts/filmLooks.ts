// Films the looks of the local service's stylist into assets/videos/looks/: `npx tsx scripts/filmLooks.ts`.
// Their drawings are made from the catalogue, so only the films and first frames are kept.
import { execFileSync } from 'node:child_process';
import { rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { drawLookFilm } from '../service/areas/styling/drawLookFilm';
import { sampleOutfits } from '../service/areas/styling/sampleOutfits';

const outfits = sampleOutfits.flatMap((pick) => pick.outfits);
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
