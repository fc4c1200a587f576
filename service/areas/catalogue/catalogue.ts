/*
 * Answers the queries for one product, for the mixed feed and for filtered lists, and works out
 * two product fields on demand. Each list picks its source first, the world's products or the
 * customer's own closet, and then hands it to listProducts with the request.
 */
import type { Answer } from '../../core/Answer';
import type { Area } from '../../core/Area';
import { hoursAgo, timeIn } from '../../core/dates';
import type { Paging } from '../../core/pageOf';
import { closetOf } from '../closets/closet';
import { perfectScoresOf } from '../closets/perfectScores';
import { signedIn } from '../customers/sessions';
import type { ListArguments } from '../listing/ListArguments';
import { listProducts } from '../listing/listProducts';
import { isWholeClothingList, mixIntoPage } from '../listing/mixIntoPage';
import { catalogueSize, findProduct, type Product, productsOf } from './sampleProducts';

interface ProductsArguments extends ListArguments, Paging {
  in_closet?: boolean | null;
  in_perfect_closet?: boolean | null;
  in_stock?: boolean | null;
}

export const catalogue: Area = {
  flags: [catalogueSize],

  resolvers: {
    Query: {
      product: (_root, { id }: { id?: string }) => findProduct(id),

      product_hybrid(_root, args: ListArguments, request): Answer<'ProductHybrid'> {
        const products = listProducts(productsOf(request.world), args, request);
        // Other entries are mixed in only for a signed-in customer with a whole clothing list that
        // has products on this page. Otherwise the three extra lists are there but empty.
        const isMixed = signedIn(request) && products.length > 0 && isWholeClothingList(args);
        const plain = { browse_collections: [], looks: [], customer_photos: [] };
        return { products, ...(isMixed ? mixIntoPage(args) : plain) };
      },

      products(_root, { page, per_page, ...args }: ProductsArguments, request) {
        // The perfect closet wins when both flags are set. With neither, the value is falsy and
        // the world's products are used.
        const hers = args.in_perfect_closet ? perfectScoresOf : args.in_closet && closetOf;
        const all = hers ? hers(signedIn(request)) : productsOf(request.world);
        // Paging given at the top level moves into the filters, where a page or per_page already
        // in the filters overrides it.
        return listProducts(
          all.filter(({ swappable }) => swappable || !args.in_stock),
          { ...args, filters: { page, per_page, ...args.filters } },
          request,
        );
      },
    },
    Product: {
      catalogue_photos: (product: Product, { limit }: { limit?: number | null }) =>
        product.catalogue_photos?.slice(0, limit ?? undefined),
      // ageInHours only counts back from now, so a coming product needs a time ahead instead.
      activated_at: ({ state, ageInHours }: Product) =>
        state === 'future_active' ? timeIn(3) : hoursAgo(ageInHours),
    },
  },
};
