import type { Area } from '../../core/Area';
import { ownAddress } from '../../core/ownAddress';
import { tintsOf } from '../../pictures/backdrops';
import type { Sheet } from '../../pictures/Sheet';
import { sendPicture } from '../../pictures/sendPicture';
import { serveFilm } from '../../pictures/serveFilm';
import { drawWearer } from '../../wardrobe/accessories/drawWearer';
import { at, box } from '../../wardrobe/accessories/pen';
import { inSampleSize } from '../catalogue/sampleProducts';
import { type Outfit, sampleOutfits } from './sampleOutfits';

const PORTRAITS = {
  adviser: { wearing: ['108', '217'], variant: 5, width: 60, height: 60 },
  stylist: { wearing: ['120', '114'], variant: 2, width: 60, height: 60 },
  stylist_standing: { wearing: ['120', '112', '114'], variant: 2, width: 84, height: 112 },
};
type Portrait = keyof typeof PORTRAITS;

export const portrait = (name: Portrait) => ownAddress(`/pictures/stylists/${name}.webp`);
export const lookFilm = ({ name }: Outfit) => ownAddress(`/films/looks/${name}.mp4`);
export const lookCover = ({ name }: Outfit) => ownAddress(`/films/looks/${name}.webp`);

function drawPortrait(name: Portrait): Sheet {
  const { wearing, variant, width, height } = PORTRAITS[name];
  const designs = wearing.map((id) => inSampleSize(id).product.design);
  const figure = at(width / 2 - 100, -9, drawWearer(designs, variant));
  return { width, height, content: box(0, 0, width, height, tintsOf(variant).deep) + figure };
}

export const stylingPictures: Area = {
  routes(service) {
    for (const name of Object.keys(PORTRAITS) as Portrait[]) {
      service.get(`/pictures/stylists/${name}.webp`, async (_request, reply) =>
        sendPicture(reply, 256, () => drawPortrait(name)),
      );
    }

    for (const { name } of sampleOutfits.flatMap(({ outfits }) => outfits)) {
      for (const file of [`looks/${name}.mp4`, `looks/${name}.webp`])
        serveFilm(service, `/films/${file}`, file);
    }
  },
};
