/*
 * Serves a small sample catalogue: queries for products and brands, a photo list for each product,
 * and a route that draws product pictures. Both queries for lists end in pageOf, the products
 * after a filter by kind. The picture route looks up the same product as the query does and draws
 * it from its cut and colour.
 */
import type { Area } from '../core/Area';
import { HttpError } from '../core/HttpError';
import { type Paging, pageOf } from '../core/pageOf';
import { drawGarment } from '../pictures/drawGarment';
import { SVG_HEADERS } from './pictures';
import { brands, findProduct, type Product, products } from './sampleProducts';

interface Filters extends Paging {
  filter_terms?: string[] | null;
}

/** Of the filters, only the kind ("clothing", "accessory") and the paging have an effect so far. */
function listProducts(filters: Filters) {
  const terms = filters.filter_terms ?? [];
  // No terms means no restriction. Only the product's type is lowercased, so "clothing" matches
  // and "Clothing" does not.
  const isWanted = ({ type }: Product) => terms.length === 0 || terms.includes(type.toLowerCase());
  return pageOf(products.filter(isWanted), filters);
}

export const catalogue: Area = {
  resolvers: {
    Query: {
      product_hybrid: (_root, { filters }: { filters?: Filters | null }) => ({
        products: listProducts(filters ?? {}),
      }),
      product: (_root, { id }: { id?: string }) => findProduct(id),
      brands: (_root, paging: Paging) => pageOf(brands, paging),
    },
    Product: {
      // A null limit must become undefined, because slice(0, null) would give an empty list.
      catalogue_photos: (product: Product, { limit }: { limit?: number | null }) =>
        product.catalogue_photos?.slice(0, limit ?? undefined),
    },
  },

  routes(service) {
    service.get<{ Params: { id: string; file: string } }>(
      '/pictures/products/:id/:file',
      async ({ params: { id, file } }, reply) => {
        const product = findProduct(id);
        if (!product) throw new HttpError(404, 'No such picture.');
        reply.headers(SVG_HEADERS);
        // The file name only picks the view: "_CU" anywhere in it gives the detail, any other name
        // the front.
        return drawGarment(product.cut, product.color, file.includes('_CU') ? 'detail' : 'front');
      },
    );
  },
};
