import { whenQuiet } from '@/api/whenQuiet';
import { getSeason } from '@/common/loaders/getSeason';
import { loadCustomer } from '@/common/loaders/loadCustomer';
import { queryListTopBanners } from '@/common/loaders/queryListTopBanners';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { watchAbsence } from '@/common/requests/watchAbsence';
import { whenWelcome } from '@/common/unasked/whenWelcome';
import { initViewableItemsOnFocus } from '@/common/viewability/viewabilityTracker';
import { appState } from '@/platform/device/appState';
import { rootStores } from '@/stores';
import { session } from '@/stores/customer/session';
import { loadStore } from '@/stores/persist';
import type { Feed } from '../feed/Feed';
import { queryRecallOffer, RecallOffer } from './RecallOffer';
import { startSignInQueue } from './startSignInQueue';
import { queryFeeDue, queryPopups, queryTabBarItems } from './tabRequests';
import { getLoadedHome } from './useLaterHome';

interface HomeScreen {
  navigation: ScreenProps<'Home'>['navigation'];
  feed: Feed;
}

/** Also of a time that lies ahead, as her clock may have been set back. */
const hoursSince = (time: number) => Math.abs(Date.now() - time) / 3_600_000;

/** What the home tab does as a whole: reloads, popups, and the steps after a start or a sign-in. */
export class HomeTab {
  private isOpen = false;
  private isOutdated = false;
  private lastPopupTime = Date.now();
  private readonly recallOffer = new RecallOffer();

  constructor(private readonly getScreen: () => HomeScreen) {}

  /** Returns the function that stops it. */
  start() {
    this.isOpen = true;
    loadStore(rootStores.userPersonaStore).then(() => this.isOpen && this.welcome());
    const guests = [this.awaitFee(), this.awaitCard(), this.recallOffer.await()];
    if (session.state === 'saved') guests.push(this.awaitOwedNumber());
    const stopListening = appState.listen((status) => {
      if (status === 'active') this.onReturn();
      const { cookie, getCookies } = rootStores.currentCustomerStore;
      if (status === 'background' && !cookie) getCookies();
    });

    // Each section hears of it by itself.
    const stopWatching = watchAbsence(() => {
      loadCustomer();
      this.ask(queryTabBarItems);
    });

    return () => {
      this.isOpen = false;
      stopWatching();
      stopListening();
      for (const callOff of guests) callOff();
    };
  }

  reload = () => {
    this.isOutdated = true;
    // What she has changed on another screen: that one needs the line first.
    if (this.getScreen().navigation.isFocused()) this.renew();
    else this.ask(this.renew);
    this.ask(queryTabBarItems);
  };

  private renew = () => {
    if (this.isOutdated) this.getScreen().feed.reload();
    this.isOutdated = false;
  };

  reloadWithOffers = () => {
    this.reload();
    rootStores.popupsStore.resetPopup();
    this.loadPopups();
    queryRecallOffer();
  };

  onSignIn() {
    startSignInQueue(this.getScreen().navigation);
    this.afterRedraw(() => {
      this.reload();
      this.checkRecallOffer();
    });
    getSeason();
    this.loadPopups();
    this.loadFeeDue();
  }

  onSignOut() {
    this.afterRedraw(this.reload);
  }

  onFocus() {
    this.renew();
    this.doubtFee();
    // She may have done what the card reminds her of.
    if (rootStores.popupsStore.customerCard) this.loadPopups();
    this.checkRecallOffer();
    initViewableItemsOnFocus([]);
  }

  /** A member's home and a visitor's are two feeds. */
  private afterRedraw(act: () => void) {
    setTimeout(() => this.isOpen && act());
  }

  private checkRecallOffer() {
    this.recallOffer.check(this.getScreen().feed.places);
  }

  /** She may have paid it meanwhile, here or on another phone: at once, as it may open in a second. */
  private doubtFee() {
    if (rootStores.popupsStore.isFeeDue !== false) queryFeeDue();
  }

  private welcome() {
    const { appStore, currentCustomerStore, userPersonaStore } = rootStores;
    if (appStore.finishedLoginStatus.beginning) {
      appStore.finishedLoginStatus.beginning = false;
      this.onSignIn();
      return;
    }

    const { portrait, isSkipped } = userPersonaStore;
    const isStranger =
      !portrait &&
      !isSkipped &&
      !currentCustomerStore.isSubscriber &&
      !currentCustomerStore.owesTelephone;
    if (isStranger) {
      this.getScreen().navigation.navigate('SigninedPersonaIntroduction', {
        completed: true,
        completeOnboarding: this.loadFeeDue,
      });
    }
    this.loadPopups();
    if (isStranger) return;
    this.loadFeeDue();
    this.ask(queryTabBarItems);
  }

  private awaitFee() {
    const { popupsStore } = rootStores;
    return whenWelcome({
      kind: 'unpaid fee',
      place: 'Home',
      choose: () => popupsStore.isFeeDue,
      open: () => {
        popupsStore.isFeeDue = false;
        this.getScreen().navigation.navigate('ToteLockSlot');
      },
    });
  }

  /** The app may have been killed while she fetched the code for it. */
  private awaitOwedNumber() {
    const { currentCustomerStore } = rootStores;
    return whenWelcome({
      kind: 'owed number',
      place: 'Home',
      choose: () => session.state === 'current' && currentCustomerStore.owesTelephone,
      isOnce: true,
      open: () => {
        startSignInQueue(this.getScreen().navigation);
      },
    });
  }

  private awaitCard() {
    const { popupsStore } = rootStores;
    return whenWelcome({
      kind: 'card',
      place: 'Home',
      choose: () => popupsStore.customerCard,
      // Its views come after the home.
      measure: async () => (getLoadedHome() ? 'loaded' : null),
      open: (card) => {
        popupsStore.clearCustomerCard();
        return getLoadedHome()?.showCustomerCard(card, this.getScreen().navigation);
      },
    });
  }

  private onReturn() {
    this.doubtFee();
    if (hoursSince(this.lastPopupTime) >= 24) {
      queryListTopBanners();
      this.loadPopups();
    }
  }

  private loadFeeDue = () => this.ask(queryFeeDue);

  private loadPopups() {
    this.ask(() =>
      queryPopups(() => {
        this.lastPopupTime = Date.now();
      }),
    );
  }

  /** The sections go first. */
  private ask(request: () => void) {
    whenQuiet('next on the home', () => this.isOpen && request());
  }
}
