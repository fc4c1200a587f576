/*
 * Supplies what surrounds the mall's product list: banners by position, collections,
 * recommendations and the mall products she has had in her totes. Pictures and fixed lists are
 * made once, as the module loads. The world's activity flag is read on each request and decides
 * whether the activity's banners and recommendations appear. The small strip is drawn here too and
 * served from the same path that its image address is built from.
 */
import uniq from 'lodash/uniq';
import type { Answer } from '../../core/Answer';
import type { Area } from '../../core/Area';
import { ownAddress } from '../../core/ownAddress';
import { seedFlag, type World } from '../../core/World';
import { banner, type Size, topicPage } from '../app/makeBanner';
import { SVG_HEADERS } from '../app/pictures';
import { findProduct } from '../catalogue/sampleProducts';
import { showcase } from '../catalogue/showcase';
import { signedIn } from '../customers/sessions';
import type { ListArguments } from '../listing/ListArguments';
import { listProducts } from '../listing/listProducts';
import { totesOf } from '../totes/totesOf';
import { curatedCollections, onSale, salesCollection } from './mallCollections';
import { COUPON_PLAN_ID } from './mallCoupons';

/** An activity's banners and its recommended garments take the carousel's place. */
const hasActivity = seedFlag('mallActivity', [false, true]);

const SMALL_STRIP_PATH = '/pictures/mall/warm_up.svg';

// The app writes the price on its left part.
const SMALL_STRIP = `<svg xmlns="http://www.w3.org/2000/svg" width="216" height="64" viewBox="0 0 108 32" font-family="sans-serif">
  <path d="M0 15h108v17H0z" fill="#fbd98c"/>
  <path d="M0 4h58q5 0 6 5l6 23H0z" fill="#e85c40"/>
  <text x="87" y="27.5" font-size="10" font-weight="700" fill="#a8391f" text-anchor="middle">周五开抢</text>
</svg>`;

export const smallWarmUpStrip = {
  extra: 'mall_product_list_photo_bottom',
  image_url: ownAddress(SMALL_STRIP_PATH),
  width: 216,
  height: 64,
};

function poster(
  title: string,
  subtitle: string,
  path: string,
  [width, height]: Size,
  variant: number,
) {
  // Posters draw on the same products and differ by `variant`, which also makes the id: 3 gives
  // '903'. Two posters with one variant would share an id.
  const picture = showcase(onSale, { width, height, title, subtitle, variant });
  return { ...banner(title, path, [width, height], picture), id: `90${variant}` };
}

const CAROUSEL = [
  poster('穿过再买', '喜欢的就留下', topicPage('穿过再买'), [686, 332], 1),
  poster('本周主推', '砖红大摆连衣裙', '/mall_products/101', [686, 332], 2),
  poster('多件折上折', '满2件9折', topicPage('多件折上折'), [686, 332], 3),
];

const ACTIVITY: Answer<'Banner'>[] = [
  poster('焕新购物节', '周五20点开抢', topicPage('焕新购物节'), [750, 400], 4),
  {
    ...poster('领280元礼券', '点击一键领取', '/', [750, 160], 5),
    link: '/',
    json_config: { operation_plan_id: COUPON_PLAN_ID },
  },
];

/** Undefined for a position that is not the mall's. */
export function mallBannersAt(position: unknown, world: World) {
  if (position === 'mall_homepage_banner') return CAROUSEL;
  // Without an activity the position is still the mall's, so it answers an empty list and not
  // undefined.
  if (position === 'mall_active_home_page_banner') return hasActivity.of(world) ? ACTIVITY : [];
}

/**
 * An id that finds no product drops out instead of leaving a gap.
 */
const sellingRecommend = {
  id: '1',
  mall_cover_url: showcase(onSale, { width: 750, height: 200, title: '爆款抢先看', variant: 6 }),
  products: ['106', '101', '120', '110', '103', '113'].flatMap((id) => findProduct(id) ?? []),
};

/** What the mall's tab shows above its list. */
export const mallWindow: Area = {
  flags: [hasActivity],

  resolvers: {
    Query: {
      mall_summary: () => ({ collections: curatedCollections, sales_collection: salesCollection }),
      mall_product_selling_recommend: (_root, _args, { world }) =>
        hasActivity.of(world) ? sellingRecommend : null,
    },
    MallSummary: {
      rented_products(_summary, args: ListArguments, request) {
        // A visitor who isn't signed in gets an empty list by the same path, so filters and paging
        // arguments need no case of their own.
        const customer = signedIn(request);
        // Only totes with a delivery time count, so pieces still on their way to her are left out.
        const worn = (customer ? totesOf(request.world, customer) : [])
          .filter(({ delivered_at }) => delivered_at)
          .flatMap(({ tote_products }) => tote_products.map(({ product }) => product));
        // `uniq` compares objects, so a product from two totes is listed once only if both refer
        // to the same object. Pieces that the mall doesn't sell are dropped before listing.
        return listProducts(
          uniq(worn).filter(({ isInMall }) => isInMall),
          args,
          request,
        );
      },
    },
  },

  routes(service) {
    service.get(SMALL_STRIP_PATH, async (_request, reply) => {
      reply.headers(SVG_HEADERS);
      return SMALL_STRIP;
    });
  },
};
