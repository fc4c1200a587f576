import type { Screens } from '@/common/navigation/route';
import type { homeRoutes } from './routes';

/** The file of each route's screen. Apart from the routes, as a browser loads screens after the start. */
export const homeScreens: Screens<typeof homeRoutes> = {
  Guide: () => require('./guide/GuideContainer') as typeof import('./guide/GuideContainer'),
  Home: () => require('./tab/HomeContainer') as typeof import('./tab/HomeContainer'),
  UpdateCurrentCity: () =>
    require('./city/UpdateCurrentCityContainer') as typeof import('./city/UpdateCurrentCityContainer'),
};
