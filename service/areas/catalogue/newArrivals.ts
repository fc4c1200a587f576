/*
 * Answers the queries behind the new arrivals and the restocked products. The catalogue is split
 * once at load into new and older products, and each request sorts, filters and pages these shared
 * lists for its customer. Posts are split too, so the two featured photos don't also turn up in
 * the feed.
 */
import type { FastifyRequest } from 'fastify';
import partition from 'lodash/partition';
import sortBy from 'lodash/sortBy';
import type { Answer } from '../../core/Answer';
import type { Area } from '../../core/Area';
import { type CursorPaging, cursorPageOf } from '../../core/cursorPageOf';
import { hoursAgo } from '../../core/dates';
import { closetOf } from '../closets/closet';
import { cataloguePosts, type Post } from '../community/samplePosts';
import { signedIn } from '../customers/sessions';
import { isInHerSize } from '../listing/filterProducts';
import { keepApart } from '../listing/keepApart';
import { feedCollections } from './sampleCollections';
import { products } from './sampleProducts';
import { currentSeason } from './seasons';

const TITLE = '近期上新';
/**
 * Two weeks, or 336 hours. By makeProduct's ages, place 66 with 332 hours is still new and place
 * 67 with 337 is not.
 */
const NEW_FOR_HOURS = 14 * 24;

interface FeedArguments extends CursorPaging {
  filters?: { prior_fit?: boolean | null; only_clothing?: boolean | null } | null;
}

/**
 * Disabled products go into neither half. Coming ones stay in, though they are not swappable.
 */
const [newProducts, olderProducts] = partition(
  products.filter(({ disabled }) => !disabled),
  ({ ageInHours }) => ageInHours < NEW_FOR_HOURS,
);
const olderInStock = olderProducts.filter(({ swappable }) => swappable);
const [feedPhotos, featuredPhotos] = [cataloguePosts.slice(0, -2), cataloguePosts.slice(-2)];

/**
 * Whole days since arrival: 23 hours is day 0 and 25 hours is day 1.
 */
const dayOf = ({ ageInHours }: { ageInHours: number }) => Math.floor(ageInHours / 24);

/** Day by day. With `prior_fit`, each day begins with what is there in her size. */
function newProductsFor({ filters }: FeedArguments, request: FastifyRequest) {
  // False sorts before true, so products in her size lead their day. Without prior_fit the second
  // key is false for all, and the stable sort keeps the catalogue's order within a day.
  return sortBy(
    newProducts.filter(({ type }) => !filters?.only_clothing || type === 'Clothing'),
    dayOf,
    (product) => Boolean(filters?.prior_fit) && !isInHerSize(product, signedIn(request)),
  );
}

/**
 * Ranked once at load, from the 45 most popular of the older products in stock.
 */
const muchRented = keepApart(sortBy(olderInStock, ({ popularity }) => -popularity).slice(0, 45));

export const newArrivals: Area = {
  resolvers: {
    Query: {
      current_active_new_products(_root, args: FeedArguments, request) {
        const { items, next_inner_page } = cursorPageOf(newProductsFor(args, request), args);
        return { title: TITLE, products: items, next_inner_page };
      },

      current_active_new_hybrid(_root, args: FeedArguments, request) {
        // Products stand before photos here, and the stable sort by day keeps them so within each
        // day.
        const entries = [
          ...newProductsFor(args, request).map((product) => ({
            day: dayOf(product),
            stock_state: product.swappable ? 'in_stock' : 'out_of_stock',
            product,
          })),
          ...feedPhotos.map((customer_photo) => ({ day: dayOf(customer_photo), customer_photo })),
        ];
        return { title: TITLE, ...cursorPageOf(sortBy(entries, 'day'), args) };
      },

      // The season is asked for on every call, while the lists it filters stay as they were at
      // load.
      current_active_new_hybrid_extend: (): Answer<'CurrentActiveNewHybridExtend'> => ({
        active_new_in_stock_products: newProducts.filter(({ swappable }) => swappable).slice(0, 20),
        in_stock_and_season_products: olderInStock.filter(
          ({ season }) => season === currentSeason(),
        ),
        best_featured_customer_photos: featuredPhotos,
        ensembles: feedCollections.slice(0, 2),
      }),

      product_just_in_stock(_root, paging: CursorPaging, request) {
        const wishes = closetOf(signedIn(request)).filter(({ swappable }) => swappable);
        // Drops what is already among her wishes, so that no product is listed twice.
        const others = muchRented.filter((product) => !wishes.includes(product));
        const entries = [
          ...wishes.map((product) => ({ kind: 'customer_product', product })),
          ...others.map((product) => ({ kind: 'hot_rental', product })),
        ];
        return cursorPageOf(entries, paging);
      },
    },
    CustomerPhotoV2: {
      displayed_in_new_arrival_at: ({ ageInHours }: Post) => hoursAgo(ageInHours),
    },
  },
};
