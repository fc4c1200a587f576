/*
 * Offers one seasonal popup, when the world's flag is on, until the customer marks it as viewed.
 * `MarkPopup` writes the set that `popups` reads, and the route draws the picture that the popup
 * names.
 */
import type { Answer } from '../../core/Answer';
import type { Area } from '../../core/Area';
import { ownAddress } from '../../core/ownAddress';
import { seedFlag } from '../../core/World';
import { drawPopup } from '../../pictures/drawPopup';
import { customerRecords } from '../customers/customers';
import { forSignedIn, signedIn } from '../customers/sessions';
import { SVG_HEADERS } from './pictures';

const PICTURE_PATH = '/pictures/popups/new_season.svg';

/** None by default, so that nothing covers the tabs. */
const hasPopup = seedFlag('popup', [false, true]);

const newSeason = {
  id: '41',
  image: ownAddress(PICTURE_PATH),
  routes: [],
  url: ownAddress('/promo/new_season'),
} satisfies Answer<'Popup'>;

/**
 * One set of popup ids for each customer, so one customer's mark doesn't hide the popup from
 * another.
 */
const viewedBy = customerRecords(() => new Set<string>());

export const popups: Area = {
  flags: [hasPopup],

  resolvers: {
    Query: {
      popups(_root, _args, request) {
        const customer = signedIn(request);
        // Without a signed-in customer there is no record to look in, so the popup counts as not
        // viewed.
        const isViewed = customer && viewedBy(customer).has(newSeason.id);
        return hasPopup.of(request.world) && !isViewed ? [newSeason] : [];
      },
    },
    Mutation: {
      MarkPopup: forSignedIn((customer, { input }: { input: { popup_id?: number } }) => {
        // The input is a number but the popup's id is text: 41 must become "41" or the lookup
        // would never match.
        viewedBy(customer).add(String(input.popup_id));
        return { success: true };
      }),
    },
  },

  routes(service) {
    service.get(PICTURE_PATH, async (_request, reply) => {
      reply.headers(SVG_HEADERS);
      return drawPopup({
        scene: 'rail',
        title: '换季上新',
        note: '一整排新衣，等你先穿',
        button: '去看看',
      });
    });
  },
};
