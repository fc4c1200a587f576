import type { Screens } from '@/common/navigation/route';
import type { ratingsRoutes } from './routes';

/** The file of each route's screen. Apart from the routes, as a browser loads screens after the start. */
export const ratingsScreens: Screens<typeof ratingsRoutes> = {
  RateTote: () => require('./tote/RateToteContainer'),
  RatingProductSubmit: () => require('./product/RatingProductSubmitContainer'),
  RatingProductCheck: () => require('./product/RatingProductCheckContainer'),
  RateService: () => require('./complaints/RateServiceContainer'),
  RateToteSwap: () => require('./tote/RateToteSwapContainer'),
  ToteRatingDetails: () => require('./tote/ToteRatingDetailsContainer'),
  RatingResults: () => require('./complaints/RatingResultsContainer'),
  SatisfiedProduct: () => require('./product/SatisfiedProductContainer'),
};
