/*
 * Answers for the product page: the fields of a product that are worked out on request, the
 * close-up pictures, a film and an ironing page, and actions that change the steered customer's
 * style or cart. The resolvers lean on the neighbouring helpers and on the catalogue's shared
 * product objects, while customer photos are looked up in the request's world. Lengths of some
 * lists vary by product id, and some ids get empty ones.
 */
import sortBy from 'lodash/sortBy';
import type { Area } from '../../core/Area';
import { chance } from '../../core/chance';
import { timeIn } from '../../core/dates';
import { HttpError } from '../../core/HttpError';
import { nth } from '../../core/nth';
import { pageOf } from '../../core/pageOf';
import { ironingPage } from '../../pages/ironingPage';
import { sendPicture } from '../../pictures/sendPicture';
import { serveFilm } from '../../pictures/serveFilm';
import { spotsOf } from '../../wardrobe/spotsOf';
import { poster } from '../app/pictures';
import { outfitFor } from '../catalogue/outfitFor';
import { bagCollection } from '../catalogue/sampleCollections';
import { looks } from '../catalogue/sampleLooks';
import { findProduct, type Product, products } from '../catalogue/sampleProducts';
import { postsWearing } from '../community/posts';
import { signedIn, steeredCustomer } from '../customers/sessions';
import { stylingRunOf } from '../styling/stylingService';
import { cartOf } from '../toteCart/Cart';
import { closeUpsOf, drawCloseUp } from './closeUps';
import { attributesOf, describeProduct, tagsOf } from './describeProduct';
import { fullFeedOf } from './fullFeedOf';
import { cartEntryPending, firstMonth, stylistLooksOnAdd } from './productSeeds';

/** What differs from product to product goes round by its id: 101 has the first of each. */
const byTurn = <Value>({ id }: Product, values: Value[]) => nth(values, Number(id) - 101);

/**
 * `sortBy` puts false before true, so products of the same category lead, and `chance` sets the
 * order among equals. The product itself is left out, and stock matters only when asked for. The
 * cut goes by id: 101 shows up to 5, 104 none.
 */
function similarTo(product: Product, mustBeInStock?: boolean) {
  const isAlike = (other: Product) => other !== product && other.type === product.type;
  return sortBy(
    products.filter((other) => isAlike(other) && (other.swappable || !mustBeInStock)),
    ({ category }) => category?.name !== product.category?.name,
    ({ id }) => chance(product.id, id),
  ).slice(0, byTurn(product, [5, 4, 1, 0, 6, 5, 4, 6]));
}

/**
 * At most one garment, then accessories, cut by id: 101 keeps up to 4, 102 up to 3, 104 none.
 * Anything but clothing gets an empty list.
 */
function wornWith(product: Product) {
  if (product.type !== 'Clothing') return [];
  const { garments, accessories } = outfitFor(product);
  return [...garments.slice(0, 1), ...accessories].slice(0, byTurn(product, [4, 3, 1, 0]));
}

type PostPaging = { page?: number; limit: number };

export const product: Area = {
  flags: [cartEntryPending, firstMonth, stylistLooksOnAdd],

  resolvers: {
    Product: {
      colors: ({ design }: Product) => [design.colorFamily.replace('_', ' ')],
      newness: (of: Product) => `newness_${byTurn(of, ['9_9', '9_5', '9_5', '9_0'])}`,
      tags: tagsOf,
      attributes: attributesOf,
      description: (of: Product) => describeProduct(of).description,
      product_digests: (of: Product) => describeProduct(of).product_digests,
      product_detail_photos: ({ id, design }: Product) => closeUpsOf(id, design),
      rent_warn: ({ title }: Product) =>
        /礼服|旗袍/.test(title) ? '这件衣服面料娇贵，请避免勾丝和沾染酒渍。确定加入衣箱吗？' : null,
      // The remainder picks one id in six: 101 = 6 * 16 + 5 qualifies, then 107.
      ensemble: (of: Product) =>
        of.type === 'Clothing' && Number(of.id) % 6 === 5
          ? {
              active_products_count: bagCollection.products.length,
              browse_collection_id: bagCollection.id,
            }
          : null,
      // The limit works as a switch, not as a count: a non-zero one brings the long feed, 0 or
      // none the product's own.
      feed: (of: Product, limits: { favorite_action_limit?: number }) =>
        limits.favorite_action_limit ? { items: fullFeedOf(of) } : of.feed,
      // Compares by identity, so looks must hold the catalogue's own product objects, not copies.
      primary_looks: (of: Product) => looks.filter((look) => look.primary_product === of),
      other_products_in_catalog_photos: wornWith,
      similar_products: (of: Product, { in_stock }: { in_stock?: boolean }) =>
        similarTo(of, in_stock),
      customer_photos_v2: ({ id }: Product, { page, limit }: PostPaging, { world }) =>
        pageOf(postsWearing(world, id), { page, per_page: limit }),
      // Rounds up so that a last partial page counts: 9 posts at a limit of 4 make 3 pages.
      customer_photos_pages: ({ id }: Product, { limit }: PostPaging, { world }) =>
        Math.ceil(postsWearing(world, id).length / limit),
    },
    ProductPhoto: {
      // Anchors are measured on the front view, so a photo without `frontOf` gets none.
      product_detail_photos: ({ frontOf }: { frontOf?: Pick<Product, 'id' | 'design'> }) =>
        frontOf ? closeUpsOf(frontOf.id, frontOf.design) : [],
    },
    AddToToteCartPayload: {
      recommend_styling_service: (_answer, _args, request) =>
        stylistLooksOnAdd.of(request.world)
          ? { id: '1', recommend_stylist: { avatar_url: poster('安', 96) } }
          : stylingRunOf(signedIn(request)),
    },
  },

  routes(service) {
    service.get<{ Params: { id: string; name: string } }>(
      '/pictures/close-ups/:id/:name.webp',
      async ({ params }, reply) => {
        const design = findProduct(params.id)?.design;
        // An unknown product leaves `design` undefined and an unknown name leaves `spot`
        // undefined, so both end in the same 404.
        const spot = design && spotsOf(design).find(({ name }) => name === params.name);
        if (!spot) throw new HttpError(404, 'No such picture.');
        return sendPicture(reply, 900, () => drawCloseUp(design, spot));
      },
    );

    serveFilm(service, '/kol_activity/promo_video/video.mp4', 'product/care.mp4');

    service.get('/pages/iron_clothes_tip/index.html', async (_request, reply) => {
      reply.type('text/html; charset=utf-8');
      return ironingPage();
    });
  },

  actions: {
    /** Her style record takes these fields. */
    changeMeasures(world, { style }) {
      const customer = steeredCustomer(world);
      // Merges over the old record, so fields not given stay as they were; `updated_at` comes
      // last, so the input cannot set it.
      customer.style = { ...customer.style, ...(style as object), updated_at: timeIn(0) };
    },

    takeFromToteCart(world, { productId }) {
      const cart = cartOf(steeredCustomer(world));
      cart.items = cart.items.filter((item) => item.product.id !== productId);
    },
  },
};
