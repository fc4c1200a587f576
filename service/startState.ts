import type { Line } from './core/slowLine';
import type { SeedFlags } from './types';

/** For whoever runs the app by hand: the sample member has something under way on every tab. */
export const startState: SeedFlags = {
  newerTote: 'shipped',
  closet: 5,
  purchases: 5,
  unpaidOrder: true,
  garmentCodes: true,
  ownPosts: 3,
  unreadReply: true,
  photoReward: true,
  toteRatingReward: true,
  stylingService: 'invite',
  mallCart: 'full',
  mallOrders: 3,
};

/** And waits for answers as a customer does. */
export const customerLine: Line = { least: 100, most: 300 };
