/*
 * Serves the cart's dialog pictures as SVG and supplies the banners of its screen. The routes and
 * dialogPicture share pathOf, and both draw their names from CART_DIALOGS, so an address built
 * here has a drawing behind it. Banners of the strip kind point to composed scenes instead.
 */
import type { FastifyRequest } from 'fastify';
import type { Answer } from '../../core/Answer';
import type { Area } from '../../core/Area';
import { ownAddress } from '../../core/ownAddress';
import { scene } from '../../pictures/addresses';
import { CART_DIALOGS } from '../../pictures/drawCartDialogs';
import { SVG_HEADERS } from '../app/pictures';
import { signedIn } from '../customers/sessions';
import { cartOf } from './Cart';
import { cartExtras } from './cartSeeds';

const pathOf = (name: string) => `/pictures/cart/${name}.svg`;

export const dialogPicture = (name: keyof typeof CART_DIALOGS) => ownAddress(pathOf(name));

function strip(title: string, subtitle: string, width: number, height: number, variant: number) {
  const productIds = ['110', '105'];
  return {
    width,
    height,
    image_url: scene({ productIds, width, height, title, subtitle, variant }),
  };
}

/** The banners of a display position on the cart's screen; undefined for any other position. */
export function cartBannersAt(
  position: unknown,
  request: FastifyRequest,
): Answer<'Banner'>[] | undefined {
  if (position === 'new_tote_page_open_free_service') {
    return [strip('开通raz', '每个衣箱多选2件', 686, 140, 2)];
  }
  if (position === 'new_tote_page_top') {
    // An empty list says that the position is known but has nothing to show now, which differs
    // from the undefined of a foreign position.
    return cartExtras.of(request.world) ? [strip('节日不打烊', '衣箱照常发货', 750, 136, 5)] : [];
  }
  if (position === 'free_service_trial') {
    const customer = signedIn(request);
    const banner = { extra: 'free_service_used_trial', image_url: dialogPicture('used_trial') };
    // A guest stops at the first operand, so cartOf is asked only for a real customer. Once
    // PopupUsedFreeServiceTrial has moved the trial from 'used' to 'over', this banner is gone as
    // well.
    return customer && cartOf(customer).trial === 'used' ? [banner] : [];
  }
}

export const cartPictures: Area = {
  resolvers: {
    FreeServiceType: {
      free_service_type_config: () => ({
        popup_content: { img_url: dialogPicture('open_free_service') },
      }),
      invite_trial_free_service_banners: () => [
        { extra: 'free_service_invite_trial', image_url: dialogPicture('invite_trial') },
        {
          extra: 'schedule_return_free_service_invite_trial',
          image_url: dialogPicture('return_invite_trial'),
        },
      ],
    },
  },

  routes(service) {
    for (const [name, draw] of Object.entries(CART_DIALOGS)) {
      service.get(pathOf(name), async (_request, reply) => reply.headers(SVG_HEADERS).send(draw()));
    }
  },
};
