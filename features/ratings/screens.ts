import type { Screens } from '@/common/navigation/route';
import type { ratingsRoutes } from './routes';

/** The file of each route's screen. Apart from the routes, as a browser loads screens after the start. */
export const ratingsScreens: Screens<typeof ratingsRoutes> = {
  RateTote: () => require('./tote/RateToteContainer') as typeof import('./tote/RateToteContainer'),
  RatingProductSubmit: () =>
    require('./product/RatingProductSubmitContainer') as typeof import('./product/RatingProductSubmitContainer'),
  RatingProductCheck: () =>
    require('./product/RatingProductCheckContainer') as typeof import('./product/RatingProductCheckContainer'),
  RateService: () =>
    require('./complaints/RateServiceContainer') as typeof import('./complaints/RateServiceContainer'),
  RateToteSwap: () =>
    require('./tote/RateToteSwapContainer') as typeof import('./tote/RateToteSwapContainer'),
  ToteRatingDetails: () =>
    require('./tote/ToteRatingDetailsContainer') as typeof import('./tote/ToteRatingDetailsContainer'),
  RatingResults: () =>
    require('./complaints/RatingResultsContainer') as typeof import('./complaints/RatingResultsContainer'),
  SatisfiedProduct: () =>
    require('./product/SatisfiedProductContainer') as typeof import('./product/SatisfiedProductContainer'),
};
