/*
 * Adds films and large photos to the answers about products and brands, and serves the files
 * behind the film addresses. pathOf makes both the addresses in the answers and the paths of the
 * routes, so they stay in step.
 */
import type { Area } from '../../core/Area';
import { ownAddress } from '../../core/ownAddress';
import { productPhoto } from '../../pictures/addresses';
import { serveFilm } from '../../pictures/serveFilm';
import type { Product } from '../catalogue/sampleProducts';

/** The one product that has been filmed. */
const FILMED_ID = '110';

const pathOf = (file: string) => `/free_purchase/${file}`;

/** What only the page of a free-purchase item shows of a product. */
export const freePurchasePage: Area = {
  resolvers: {
    Product: {
      // Any other product answers null, not an address without a film.
      video_url: ({ id }: Product) => (id === FILMED_ID ? ownAddress(pathOf('worn.mp4')) : null),
      vku_cover_photo_urls: (product: Product) =>
        (['figure', 'front', 'detail'] as const).map((view) => productPhoto(product, view, 'zoom')),
      product_material_photos: (product: Product) =>
        (['detail', 'front'] as const).map((view) => ({
          image_url: productPhoto(product, view, 'zoom'),
        })),
    },
    Brand: {
      video_url: () => ownAddress(pathOf('brand.mp4')),
      cover_image_url: () => ownAddress(pathOf('brand.webp')),
    },
  },

  routes(service) {
    // Each file name that a resolver passes to pathOf must be in this list, or its address would
    // have no route here.
    for (const file of ['worn.mp4', 'brand.mp4', 'brand.webp']) {
      serveFilm(service, pathOf(file), `free_service/${file}`);
    }
  },
};
