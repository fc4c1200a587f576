import groupBy from 'lodash/groupBy';
import { type ContainerName, containerIndex } from '@/app/containerIndex';
import { guideRoutes } from '@/app/navigation/guideRoutes';
import { mainRoutes } from '@/app/navigation/mainRoutes';
import type { ProductsTabName, TabName } from '@/common/navigation/ScreenProps';
import { sampleParams, sampleSeed } from './routeSamples';

export type Stop = { route: string; area: string };

type Routes = Record<string, { screen: ContainerName }>;

const tabs: Record<Exclude<TabName, 'Products'>, Routes[string]> = {
  Home: { screen: 'HomeContainer' },
  Totes: { screen: 'TotesContainer' },
  Mall: { screen: 'MallContainer' },
  Account: { screen: 'AccountContainer' },
};

const productsTabs: Record<ProductsTabName, Routes[string]> = {
  Clothing: { screen: 'ProductsClothingContainer' },
  Accessory: { screen: 'ProductsAccessoryContainer' },
  Brands: { screen: 'ProductsBrandsContainer' },
};

/** Read from the path in the screen's getter, so that the screen isn't loaded. */
function areaOf(screen: ContainerName) {
  const getter = Object.getOwnPropertyDescriptor(containerIndex, screen)?.get;
  return /features\/([\w-]+)/.exec(String(getter))?.[1] ?? 'common';
}

const stopsOf = (routes: Routes): Stop[] =>
  Object.entries(routes).map(([route, { screen }]) => ({ route, area: areaOf(screen) }));

/** Where the route walks stop, in the browser and on the phones' side alike. */
export const routeStops = {
  /** Pairs of a seed, as JSON, and its stops. The tabs come last, because they stay mounted. */
  bySeed: Object.entries(
    groupBy(stopsOf({ ...mainRoutes, ...tabs, ...productsTabs }), ({ route }) =>
      JSON.stringify(sampleSeed(route), Object.keys(sampleSeed(route)).sort()),
    ),
  ),
  inGuide: stopsOf(guideRoutes),
};

/** The name and parameters that open a route with its sample: a top tab only through its parent. */
export function wayTo(route: string, origin: string): [string, object | undefined] {
  const params = sampleParams(route, origin);
  return route in productsTabs ? ['Products', { screen: route, params }] : [route, params];
}
