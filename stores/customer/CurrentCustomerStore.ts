import throttle from 'lodash/throttle';
import { intercept } from 'mobx';
import type { Cookie } from '@/platform/device/cookieJar.types';
import { defineStore } from '../defineStore';
import { rootStores } from '../index';
import type { Maybe } from '../records';
import { reporter } from '../reporter';
import { withMarks } from './addressBook';
import { newCookieRecord, SESSION_COOKIE } from './CookieRecord';
import { CustomerProfile } from './CustomerProfile';
import { savedCustomerFields } from './CustomerRecord';
import { customerStorage, readSession } from './customerStorage';
import { session } from './session';
import { sessionJar } from './sessionJar';
import {
  type SubscriptionAnswer,
  type TerseAnswer,
  updateIdentity,
  updateSubscription,
} from './updateCustomer';

const ONE_CLICK_PAUSE_MS = 3000;

/** The signed-in customer. Nearly all of her is saved, so she shows before the server answers. */
export class CurrentCustomerStore extends CustomerProfile {
  requestOneClickLogin: (() => void) | null = null;

  constructor() {
    super();
    defineStore<CurrentCustomerStore>(this, {
      unobserved: ['hasTopic', 'requestOneClickLogin'],
      saved: { key: 'currentCustomer', fields: savedCustomerFields, storage: customerStorage },
      keeps: [
        'isAskedToSignIn',
        'visibleLocalTelephone',
        'loginModalAction',
        'requestOneClickLogin',
        'enableAutoTrack',
        'lastShowGuideViewTime',
      ],
    });
    // However they come in: from the device, from the service or from a screen.
    intercept(this, 'localShippingAddresses', (change) => {
      change.newValue = withMarks(change.newValue);
      return change;
    });
  }

  /** Start-up hands this in, because the one-click sign-in brings views. */
  setOneClickLogin(start: () => void): void {
    this.requestOneClickLogin = throttle(start, ONE_CLICK_PAUSE_MS);
  }

  /** Asks her to sign in, by one click where that is ready. `action` runs once she has. */
  setLoginModalVisible(visible: boolean, action?: Maybe<() => void>): void {
    const { isOpenJverification, isPreLoginSuccess } = rootStores.appStore;
    this.loginModalAction = action ?? null;
    const isReady = isOpenJverification && isPreLoginSuccess;
    if (isReady && this.requestOneClickLogin) this.requestOneClickLogin();
    else this.setVerificationCodeModalVisible(visible);
  }

  /** The form that signs in by SMS shows, also for as long as her session has ended. */
  get loginModalVisible(): boolean {
    return this.isAskedToSignIn || session.state === 'ended';
  }

  /** Opens that form, or closes it unless her session has ended: see `giveUpSignIn` for that. */
  setVerificationCodeModalVisible(visible: boolean, offersLocalTelephone = false): void {
    this.visibleLocalTelephone = offersLocalTelephone;
    if (this.isAskedToSignIn === visible) return;
    this.isAskedToSignIn = visible;
    reporter.onEvent({
      id: visible ? 'show_signin' : 'dismiss_signin',
      attributes: { type: '普通登入界面' },
    });
  }

  updateTopic(hasTopic: boolean): void {
    this.hasTopic = hasTopic;
  }

  updateCurrentCustomerSubscription(me: SubscriptionAnswer): void {
    updateSubscription(this, me);
  }

  updateTerseMe(me: TerseAnswer): void {
    updateIdentity(this, me);
  }

  /** A jar without the session never wipes a good copy; only a sign-out does. */
  saveCookie(cookies: Record<string, Cookie>): void {
    const session = cookies[SESSION_COOKIE];
    if (!session || session.value === this.cookie?.value) return;
    const { name, value, domain = null, path = null } = session;
    this.cookie = newCookieRecord({ name, value, domain, path });
  }

  /** Refreshes the copy of the session cookie from the jar. */
  getCookies(): void {
    const { login } = session;
    sessionJar.read().then(
      (cookies) => {
        if (login === session.login) this.saveCookie(cookies);
      },
      // The copy stays as it is, and the next answer reads the jar again.
      () => {},
    );
  }

  /** Puts the copy of the session cookie back into the jar. Rejects while it can't be read. */
  async setCookie(): Promise<boolean> {
    const { cookie } = this;
    const { login } = session;
    if (!cookie) return false;
    const value = cookie.value ?? (await readSession());
    // She may have signed out meanwhile.
    return !!value && login === session.login && sessionJar.restore({ ...cookie, value });
  }
}
