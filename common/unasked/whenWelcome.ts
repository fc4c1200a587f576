import once from 'lodash/once';
import { reaction } from 'mobx';
import { networkActivity } from '@/api/networkActivity';
import { appState } from '@/platform/device/appState';
import { keyboard } from '@/platform/device/keyboard';
import { rootStores } from '@/stores';
import { session } from '@/stores/customer/session';
import type { RouteName } from '../navigation/ScreenProps';
import { countTouches, isTouched } from './touches';

/** What the app opens by itself, the most important first. */
const KINDS = ['unpaid fee', 'owed number', 'card', 'popup', 'question', 'guide'] as const;

interface Guest<Wish> {
  kind: (typeof KINDS)[number];
  /** The screen where it belongs, the panel of which it is a part, or wherever she is by then. */
  place: RouteName | 'panel' | 'anywhere';
  /** What to open, if anything now: asked again whenever an observable that it reads changes. */
  choose(): Wish | false | null | undefined;
  /** For what points at something: where that stands, or null while it can't be seen whole. */
  measure?(wish: Wish): Promise<unknown>;
  /** Otherwise it comes again at each visit at which `choose` names something. */
  isOnce?: boolean;
  /** False if nothing came of it. */
  open(wish: Wish): unknown;
}

interface Waiting extends Pick<Guest<unknown>, 'kind' | 'place'> {
  /** Null while it may not come. */
  wish: { measure(): Promise<unknown>; open(): boolean } | null;
  restingLooks: number;
  lastView?: string | null;
}

const LOOK_EVERY_MS = 200;
/** A second in which nothing stirs. What a guide darkens she has looked at for three. */
const restingLooksFor = (kind: Guest<unknown>['kind']) => (kind === 'guide' ? 15 : 5);

const waiting = new Set<Waiting>();
let timer: ReturnType<typeof setInterval> | undefined;
let looks = 0;
let lastTouches = 0;
/** On this visit to a screen, or to the app. A sign-in or sign-out begins another. */
let hasOneCome = false;

const watchVisits = once(() => {
  const begin = () => {
    hasOneCome = false;
    watch();
  };
  reaction(() => [rootStores.modalStore.currentRoute, session.customerId], begin);
  appState.listen((status) => status === 'background' && begin());
});

/** Whether she stands there, and nothing lies over it. */
function isInFront(place: Guest<unknown>['place']) {
  const { currentCustomerStore, modalStore, panelStore } = rootStores;
  if (modalStore.modalVisible || currentCustomerStore.loginModalVisible) return false;
  if (panelStore.pickerVisible) return false;
  if (place === 'panel') return true;
  return !panelStore.panelVisible && (place === 'anywhere' || place === modalStore.currentRoute);
}

/** She types, is in another app, or waits for an answer, which may also move what stands here. */
const isBusy = () =>
  networkActivity.isUnderWay || keyboard.isOpen() || appState.current() !== 'active';

/** One that answers never, as for a view that has gone, holds up no other. A late answer tells nothing of now. */
async function follow(guest: Waiting) {
  const { wish } = guest;
  const look = looks;
  const view = JSON.stringify(await wish?.measure());
  if (guest.wish !== wish || look !== looks) return;
  const rests = view !== 'null' && view === guest.lastView;
  guest.restingLooks = rests ? guest.restingLooks + 1 : 0;
  guest.lastView = view;
}

function rouse(guest: Waiting) {
  guest.restingLooks = 0;
  guest.lastView = undefined;
}

/** A panel she has opened herself: what explains it comes at every visit. */
const mayCome = ({ wish, place }: Waiting) => wish && (place === 'panel' || !hasOneCome);

/** Looks on as long as something may come. */
function watch() {
  if ([...waiting].some(mayCome)) timer ??= setInterval(look, LOOK_EVERY_MS);
  else {
    clearInterval(timer);
    timer = undefined;
  }
}

function look() {
  looks += 1;
  const guests = KINDS.flatMap((kind) =>
    [...waiting].filter((guest) => guest.kind === kind && mayCome(guest)),
  );
  const touches = countTouches();
  const stirs = touches !== lastTouches || isTouched() || isBusy();
  lastTouches = touches;

  const first = guests.find(({ kind, restingLooks }) => restingLooks >= restingLooksFor(kind));
  // What else waits is for another moment. Then all begin alike, so that the most important is first.
  if (stirs || first) for (const guest of guests) rouse(guest);
  if (stirs) return;
  if (!first) return guests.forEach(follow);
  // Before it opens a screen, and so a new visit.
  hasOneCome = true;
  if (!first.wish?.open()) hasOneCome = false;
  watch();
}

/**
 * The one door for whatever opens unasked: a card, a popup, a screen, a guide. It comes once she stands
 * on the screen where it belongs, nothing lies over that, no request is under way, and she has touched
 * nothing for a moment: one thing a visit. Until then it waits. Returns what calls it off.
 */
export function whenWelcome<Wish>({ kind, place, choose, measure, isOnce, open }: Guest<Wish>) {
  watchVisits();
  const guest: Waiting = { kind, place, wish: null, restingLooks: 0 };
  waiting.add(guest);
  const stopChoosing = reaction(
    () => isInFront(place) && choose(),
    (wish) => {
      rouse(guest);
      guest.wish = wish
        ? {
            measure: async () => (measure ? measure(wish) : 'at rest'),
            open() {
              if (isOnce) callOff();
              return open(wish) !== false;
            },
          }
        : null;
      watch();
    },
    { fireImmediately: true },
  );
  function callOff() {
    stopChoosing();
    waiting.delete(guest);
    guest.wish = null;
    watch();
  }
  return callOff;
}
