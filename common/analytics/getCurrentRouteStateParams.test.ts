/*
 * Checks which identifier is picked for each route, with the tested route focused above a root
 * that has no parameters, so reading the wrong index would give null.
 */
import { getCurrentRouteStateParams } from './getCurrentRouteStateParams';

test.each([
  ['Details', { item: { id: '5' } }, '5'],
  ['Details', { column: 'Clothing' }, null],
  ['Collection', { collection: null }, null],
  ['Contract', { isContracted: false }, '1'],
  ['Contract', undefined, null],
  ['ProductsOccasion', {}, ''],
  ['AboutUs', { id: 1 }, null],
])('%s with %j shows %j', (name, params, expected) => {
  const routes = [
    { key: 'root', name: 'root' },
    { key: name, name, params },
  ];
  expect(getCurrentRouteStateParams({ index: 1, routes })).toBe(expected);
});
