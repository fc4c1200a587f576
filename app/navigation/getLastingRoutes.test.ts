/*
 * Checks which routes of a saved navigation state survive for a later run, by giving
 * `getLastingRoutes` plain states with no navigator mounted. One group varies the parameters of a
 * middle screen, the other the kinds of routes.
 */
import type { InitialState } from '@react-navigation/native';
import { noSwipe } from '@/common/navigation/route';
import { routeTable } from '@/common/navigation/routeTable';
import { getLastingRoutes } from './getLastingRoutes';

Object.assign(routeTable, { Checkout: { options: noSwipe }, Guide: { heldBy: 'guide' } });

const loop: Record<string, unknown> = {};
// It contains itself through an array, so `JSON.stringify` throws.
loop.self = [loop];

/**
 * Index 1 puts Products in front, and within it Brands, so Home, Clothing and the `screen`
 * parameter must all be missing from the result.
 */
const inTabs: InitialState = {
  index: 1,
  routes: [
    { name: 'Home' },
    {
      name: 'Products',
      params: { screen: 'Clothing' },
      state: { index: 1, routes: [{ name: 'Clothing' }, { name: 'Brands' }] },
    },
  ],
};
const root = { name: 'root', params: { screen: 'Home' }, state: inTabs };

test.each<[string, object | undefined, boolean]>([
  ['nothing', undefined, true],
  ['data', { id: 1, gone: undefined, list: [{ title: null }] }, true],
  ['a function', { item: { likes: [{ onTap() {} }] } }, false],
  ['a time', { since: new Date(0) }, false],
  ['a record with methods', { item: new Map() }, false],
  ['what JSON turns into null', { price: Number.NaN }, false],
  ['a circle', loop, false],
  ['more than can be read back', { text: 'x'.repeat(400_000) }, false],
])('a screen that was given %s lasts: %p', (_, params, lasts) => {
  // Details has no parameters and would last by itself, but the loop stops at the first route that
  // fails: nothing may be reopened above a gap.
  const routes = [{ name: 'root' }, { name: 'Brand', params }, { name: 'Details' }];
  expect(getLastingRoutes({ routes }).map(({ name }) => name)).toEqual(
    lasts ? ['root', 'Brand', 'Details'] : ['root'],
  );
});

// Checkout can't be swiped away, so it ends the list and takes Details with it.
test('it ends below a checkout, keeps the tab in front, and nothing of the guide', () => {
  const routes = [root, { name: 'Brand' }, { name: 'Checkout' }, { name: 'Details' }];
  expect(getLastingRoutes({ routes })).toEqual([
    {
      name: 'root',
      state: { routes: [{ name: 'Products', state: { routes: [{ name: 'Brands' }] } }] },
    },
    { name: 'Brand' },
  ]);
  expect(getLastingRoutes({ routes: [{ name: 'Guide' }, { name: 'WebPage' }] })).toEqual([]);
});
