/*
 * Declares the routes of the home area, with the params each takes and how it is presented.
 */
import { fromBottom, type ParamsOf, route } from '@/common/navigation/route';
import type { City } from '@/stores/app/CitiesStore';

/** This area's routes. */
export const homeRoutes = {
  Guide: route<object | undefined>({ heldBy: 'guide' }),
  Home: route<object | undefined>({ heldBy: 'root' }),
  /** The callback runs once the screen has closed. */
  UpdateCurrentCity: route<{ onChangeCurrentCity?(city: City): void } | undefined>({
    options: { ...fromBottom, presentation: 'containedModal' },
  }),
};

/**
 * Merges these params into the shared RouteParams, so a route added above is typed there without a
 * second entry.
 */
declare module '@/common/navigation/ScreenProps' {
  interface RouteParams extends ParamsOf<typeof homeRoutes> {}
}
