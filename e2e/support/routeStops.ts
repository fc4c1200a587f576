import { existsSync, readdirSync } from 'node:fs';
import path from 'node:path';
import groupBy from 'lodash/groupBy';
import { routes } from '@/app/routes';
import { sampleParams, sampleSeed } from './routeSamples';

export type Stop = { route: string; area: string };

const AREAS = path.join(__dirname, '../../features');

const areas = readdirSync(AREAS).filter((name) => existsSync(`${AREAS}/${name}/routes.ts`));

const declares = (area: string, route: string) =>
  Object.values<object>(require(`${AREAS}/${area}/routes`)).some((declared) => route in declared);

const toStop = (route: string): Stop => ({
  route,
  area: areas.find((area) => declares(area, route)) ?? 'common',
});

/** Those that the app has once the guide is over. `Products` opens with its first top tab. */
const stops = Object.entries(routes)
  .filter(([name, { heldBy }]) => name !== 'Products' && heldBy !== 'guide')
  // The tabs come last, because they stay mounted.
  .sort(([, a], [, b]) => Number(!!a.heldBy) - Number(!!b.heldBy))
  .map(([name]) => toStop(name));

/** Where the route walks stop, in the browser and on the phones' side alike. */
export const routeStops = {
  /** Pairs of a seed, as JSON, and its stops. */
  bySeed: Object.entries(
    groupBy(stops, ({ route }) =>
      JSON.stringify(sampleSeed(route), Object.keys(sampleSeed(route)).sort()),
    ),
  ),
  inGuide: ['Guide', 'WebPage', 'AppAuthority', 'UserPersona'].map(toStop),
};

/** The name and parameters that open a route with its sample: a top tab only through its parent. */
export function wayTo(route: string, origin: string): [string, object | undefined] {
  const params = sampleParams(route, origin);
  const isTopTab = Reflect.get(routes, route).heldBy === 'Products';
  return isTopTab ? ['Products', { screen: route, params }] : [route, params];
}
