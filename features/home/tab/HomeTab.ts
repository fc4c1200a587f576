import { when } from 'mobx';
import { whenQuiet } from '@/api/whenQuiet';
import { emit } from '@/common/events/events';
import { getSeason } from '@/common/loaders/getSeason';
import { loadCustomer } from '@/common/loaders/loadCustomer';
import { queryListTopBanners } from '@/common/loaders/queryListTopBanners';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { watchAbsence } from '@/common/requests/watchAbsence';
import { initViewableItemsOnFocus } from '@/common/viewability/viewabilityTracker';
import { appState } from '@/platform/device/appState';
import { rootStores } from '@/stores';
import type { CustomerCard } from '@/stores/app/PopupsStore';
import { session } from '@/stores/customer/session';
import { whenRead } from '@/stores/persist';
import { queryRecallOffer, RecallOffer } from './RecallOffer';
import { startSignInQueue } from './startSignInQueue';
import { checkMustDoItem, queryPopups, queryTabBarItems } from './tabRequests';

const FOCUS_PAUSE_MS = 500;

interface HomeScreen {
  navigation: ScreenProps<'Home'>['navigation'];
  reloadFeed(): void;
  showPopup(): void;
  /** Missing until the cards' views have loaded. False for a card that it doesn't know. */
  showCard?(card: CustomerCard, navigation: AppNavigation): boolean;
}

/** Also of a time that lies ahead, as her clock may have been set back. */
const hoursSince = (time: number) => Math.abs(Date.now() - time) / 3_600_000;

/** What the home tab does as a whole: reloads, popups, and the steps after a start or a sign-in. */
export class HomeTab {
  private isOpen = false;
  private isOutdated = false;
  private awaitsCardViews = false;
  private lastPopupTime = Date.now();
  private readonly recallOffer = new RecallOffer();

  constructor(private readonly getScreen: () => HomeScreen) {}

  /** Returns the function that stops it. */
  start() {
    this.isOpen = true;
    whenRead(rootStores.userPersonaStore).then(() => this.isOpen && this.welcome());
    const stopWaiting = session.state === 'saved' ? this.askForOwedNumber() : () => {};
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
      stopWaiting();
      stopWatching();
      stopListening();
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
    if (this.isOutdated) this.getScreen().reloadFeed();
    this.isOutdated = false;
  };

  reloadWithOffers = () => {
    this.reload();
    rootStores.popupsStore.resetPopup();
    this.loadPopups({ withCard: false });
    queryRecallOffer();
  };

  onSignIn() {
    startSignInQueue(this.getScreen().navigation);
    this.reloadAfterRedraw();
    getSeason();
    this.loadPopups();
    this.checkMustDoItem();
    this.recallOffer.check();
  }

  onSignOut() {
    this.reloadAfterRedraw();
  }

  onFocus() {
    emit('homeFocused');
    this.renew();
    this.after(FOCUS_PAUSE_MS, () => {
      this.recallOffer.check();
      this.showPopup();
    });
    initViewableItemsOnFocus([]);
  }

  onCardViewsLoaded() {
    if (this.awaitsCardViews) this.showCardOrPopup();
  }

  /** A member's home and a visitor's are two feeds. */
  private reloadAfterRedraw() {
    this.after(0, this.reload);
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
        completeOnboarding: this.checkMustDoItem,
      });
    }
    this.loadPopups();
    if (isStranger) return;
    this.checkMustDoItem();
    this.ask(queryTabBarItems);
  }

  /** The app may have been killed while she fetched the code for it. */
  private askForOwedNumber() {
    const { currentCustomerStore, modalStore } = rootStores;
    return when(
      // By then she may be busy on another screen.
      () => session.state === 'current' && modalStore.currentRoute === 'Home',
      () => currentCustomerStore.owesTelephone && startSignInQueue(this.getScreen().navigation),
    );
  }

  private onReturn() {
    if (hoursSince(this.lastPopupTime) >= 24) {
      queryListTopBanners();
      this.loadPopups();
    }
  }

  private checkMustDoItem = () => this.ask(() => checkMustDoItem(this.getScreen().navigation));

  private loadPopups({ withCard = true } = {}) {
    this.ask(() =>
      queryPopups(() => {
        if (withCard) this.showCardOrPopup();
        else this.showPopup();
        this.lastPopupTime = Date.now();
      }),
    );
  }

  private showCardOrPopup() {
    const { modalStore, popupsStore } = rootStores;
    const { navigation, showCard } = this.getScreen();
    const card = popupsStore.customerCard;
    // Asked of the stack itself: the store hears of a screen that is opening only later.
    const isCovered = (navigation.getParent()?.getState().routes.length ?? 0) > 1;

    if (!card || isCovered || modalStore.modalVisible) this.showPopup();
    else if (!showCard) this.awaitsCardViews = true;
    else if (!showCard(card, navigation)) this.showPopup();
  }

  private showPopup() {
    if (!rootStores.modalStore.modalVisible) this.getScreen().showPopup();
  }

  /** The sections go first. */
  private ask(request: () => void) {
    whenQuiet('next on the home', () => this.isOpen && request());
  }

  private after(delayMs: number, act: () => void) {
    setTimeout(() => this.isOpen && act(), delayMs);
  }
}
