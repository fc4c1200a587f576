import type { City } from '@/stores/app/CitiesStore';

/** This area's routes, each with the parameters that it takes. */
interface HomeRoutes {
  Guide: object | undefined;
  Home: object | undefined;
  /** The callback runs once the screen has closed. */
  UpdateCurrentCity: { onChangeCurrentCity?(city: City): void } | undefined;
}

declare module '@/common/navigation/ScreenProps' {
  interface RouteParams extends HomeRoutes {}
}
