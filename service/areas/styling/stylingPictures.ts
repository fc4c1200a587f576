import { readFile } from 'node:fs/promises';
import path from 'node:path';
import type { Area } from '../../core/Area';
import { HttpError } from '../../core/HttpError';
import { ownAddress } from '../../core/ownAddress';
import { tintsOf } from '../../pictures/backdrops';
import type { Sheet } from '../../pictures/Sheet';
import { sendFilm } from '../../pictures/sendFilm';
import { sendPicture } from '../../pictures/sendPicture';
import { drawWearer } from '../../wardrobe/accessories/drawWearer';
import { at, box } from '../../wardrobe/accessories/pen';
import { inSampleSize } from '../sampleProducts';
import { type Outfit, sampleOutfits } from './sampleOutfits';

const FILMS = path.join(__dirname, '../../../assets/videos/looks');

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

    const names = sampleOutfits.flatMap(({ outfits }) => outfits.map(({ name }) => name));
    service.get<{ Params: { file: string } }>('/films/looks/:file', async ({ params }, reply) => {
      const [name = '', ending] = params.file.split('.');
      if (!names.includes(name)) throw new HttpError(404, 'No such look.');
      if (ending === 'mp4') return sendFilm(reply, path.join(FILMS, `${name}.mp4`));
      reply.type('image/webp').header('cache-control', 'max-age=3600');
      return readFile(path.join(FILMS, `${name}.webp`));
    });
  },
};
