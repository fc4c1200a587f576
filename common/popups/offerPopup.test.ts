/*
 * Checks which popup is offered on a route, and what becomes of one whose picture is still on its
 * way. The cases share the stores in rootStores, so each sets the popups and the route before it
 * offers. Image.getSize is spied on, which lets a case decide when the picture loads or fails.
 */
import { Image } from 'react-native';
import { rootStores } from '@/stores';
import { offerPopup } from './useServerPopup';

const { modalStore, popupsStore } = rootStores;
const getSize = jest.spyOn(Image, 'getSize');

const popup = (id: string, routes: string[], image = '') => ({ id, routes, image, url: null });

/** The ids that are offered on this route, now or later. */
function showOn(route: string) {
  // The array is returned while it can still grow, so a test can look at it again after the
  // picture has come.
  const offered: unknown[] = [];
  modalStore.currentRoute = route;
  offerPopup(({ id }) => offered.push(id));
  return offered;
}

test.each([
  ['the first for the route', [popup('1', ['Home']), popup('2', [])], 'Home', ['1']],
  ['one for any route', [popup('1', ['Home']), popup('2', [])], 'Totes', ['2']],
  ['nothing, when all are for other routes', [popup('1', ['Home'])], 'Account', []],
  ['nothing outside the popup tabs', [popup('1', ['Details'])], 'Details', []],
  ['nothing without popups', [], 'Home', []],
])('%s', (_, popups, route, offered) => {
  popupsStore.updatePopups(popups);
  expect(showOn(route)).toEqual(offered);
});

test.each<[string, () => void, 'loads' | 'fails', string[]]>([
  ['has loaded', () => {}, 'loads', ['1']],
  ['has failed', () => {}, 'fails', []],
  ['loads after she left the tabs', () => (modalStore.currentRoute = 'Details'), 'loads', []],
  ['loads over a dialog', () => modalStore.setModalVisible(true), 'loads', []],
  ['loads after she saw it elsewhere', () => popupsStore.removePopup('1'), 'loads', []],
])('a popup whose picture %s', (_, meanwhile, outcome, expected) => {
  getSize.mockReset().mockImplementation();
  // An earlier case may have left a dialog open, since the stores outlive it.
  modalStore.setModalVisible(false);
  // The second popup has no picture and fits any route, so an empty list also shows that it
  // doesn't step in for the first.
  popupsStore.updatePopups([popup('1', [], 'https://pictures.test/sale.png'), popup('2', [])]);
  const offered = showOn('Home');
  expect(offered).toEqual([]);

  meanwhile();
  const [address, onLoad, onFailure] = getSize.mock.calls[0] ?? [];
  expect(address).toMatch(/sale\.png\?imageMogr2\/quality\/\d+$/);
  if (outcome === 'loads') onLoad?.(590, 696);
  else onFailure?.(new Error('404'));
  expect(offered).toEqual(expected);
});
