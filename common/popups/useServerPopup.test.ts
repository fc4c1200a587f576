/*
 * Checks which popup a tab shows, with fake timers and a spy in place of Image.getSize. Each case
 * fills the popups store, stands on a tab and lets time pass before it looks at what was shown.
 */
import { Image } from 'react-native';
import { rootStores } from '@/stores';
import { offerPopups } from './useServerPopup';

const { modalStore, popupsStore } = rootStores;
const getSize = jest.spyOn(Image, 'getSize');

const popup = (id: string, routes: string[], image = '') => ({ id, routes, image, url: null });
/**
 * The async variant also lets promises settle between timers, which the awaited picture needs.
 */
const rest = () => jest.advanceTimersByTimeAsync(2000);

/**
 * Ends the current offer. It does nothing until a test has called stand, so afterEach can call it
 * regardless.
 */
let callOff = () => {};

/** The ids that are shown on this tab, now or later. */
function stand(tab: 'Home' | 'Totes') {
  const shown: unknown[] = [];
  // Passing through null makes this a change of route even if the last test ended on the same tab.
  modalStore.currentRoute = null;
  modalStore.currentRoute = tab;
  callOff = offerPopups(
    tab,
    () => true,
    ({ id }) => shown.push(id),
  );
  return shown;
}

beforeEach(() => {
  jest.useFakeTimers();
  getSize.mockReset().mockImplementation();
});
afterEach(() => callOff());

test.each([
  ['the first for the route', [popup('1', ['Home']), popup('2', [])], 'Home', ['1']],
  ['one for any route', [popup('1', ['Home']), popup('2', [])], 'Totes', ['2']],
  ['nothing, when all are for other routes', [popup('1', ['Home'])], 'Totes', []],
  ['nothing without popups', [], 'Home', []],
] as const)('%s', async (_, popups, tab, expected) => {
  popupsStore.updatePopups(popups as never);
  const shown = stand(tab);
  await rest();
  expect(shown).toEqual(expected);
});

test.each<[string, () => void, 'loads' | 'fails', string[]]>([
  ['has loaded', () => {}, 'loads', ['1']],
  ['has failed', () => {}, 'fails', []],
  ['loads after she saw it elsewhere', () => popupsStore.updatePopups([]), 'loads', []],
])('a popup whose picture %s', async (name, meanwhile, outcome, expected) => {
  // loadPicture remembers its result by address, so each case has an address of its own. With a
  // shared one, a later case would get the earlier outcome and getSize wouldn't be called.
  popupsStore.updatePopups([popup('1', [], `https://pictures.test/${name}.png`)]);
  const shown = stand('Home');
  await rest();
  expect(shown).toEqual([]);

  meanwhile();
  const [address, onLoad, onFailure] = getSize.mock.calls[0] ?? [];
  expect(address).toMatch(/\.png\?imageMogr2\/quality\/\d+$/);
  if (outcome === 'loads') onLoad?.(590, 696);
  else onFailure?.(new Error('404'));
  await rest();
  expect(shown).toEqual(expected);
});
