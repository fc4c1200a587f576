import type { QUERY_SEASON } from '../api/groups/me';
import type { Cookie } from '../common/platform/cookieJar.types';
import { newCookieRecord, SESSION_COOKIE } from './CookieRecord';
import { CustomerRecord, savedCustomerFields } from './customer/CustomerRecord';
import { customerStorage } from './customer/customerStorage';
import { DEFAULT_GRETTINGS, type Greeting } from './customer/greetings';
import { sessionJar } from './customer/sessionJar';
import { signOutCustomer } from './customer/signOutCustomer';
import {
  type SubscriptionAnswer,
  updateCustomer,
  updateSubscription,
} from './customer/updateCustomer';
import { defineStore } from './defineStore';
import type { Answer, Maybe, Me } from './records';

/** The signed-in customer. Nearly all of her is saved, so she shows before the server answers. */
export class CurrentCustomerStore extends CustomerRecord {
  constructor() {
    super();
    defineStore<CurrentCustomerStore>(this, {
      byReference: ['subscriptionState', 'todoItem', 'greetings', 'recall', 'loginModalAction'],
      unobserved: ['hasTopic', 'signOutCount'],
      saved: savedCustomerFields,
      storage: customerStorage,
    });
  }

  /** `keepPersona` leaves the persona that she chose as a visitor in place. */
  updateCurrentCustomer(me: Me, keepPersona = false): void {
    updateCustomer(this, me, keepPersona);
  }

  updateCurrentCustomerSubscription(me: SubscriptionAnswer): void {
    updateSubscription(this, me);
  }

  updateGreetings(greetings?: Maybe<readonly Greeting[]>): void {
    this.greetings = greetings?.length ? greetings : DEFAULT_GRETTINGS;
  }

  updateSeasonSortSwitch(
    sortSwitch: Maybe<Answer<typeof QUERY_SEASON, 'season_sort_switch'>>,
    prompt: Maybe<Answer<typeof QUERY_SEASON, 'season_change_prompt'>>,
  ): void {
    this.season_sort_switch = {
      options: [...(sortSwitch?.options ?? [])].reverse(),
      selected_option: sortSwitch?.selected_option ?? null,
    };
    this.season_change_prompt = prompt?.option ?? null;
  }

  /** Ends the session on this device. Telling the server is up to the caller. */
  signOut(keepPersona = false): void {
    signOutCustomer(this, keepPersona);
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
    const { signOutCount } = this;
    sessionJar.read().then(
      (cookies) => {
        if (signOutCount === this.signOutCount) this.saveCookie(cookies);
      },
      // The copy stays as it is, and the next answer reads the jar again.
      () => {},
    );
  }

  /** Puts the copy of the session cookie back into the jar. */
  setCookie(onSuccess: () => void, onFailure: () => void): void {
    if (!this.cookie?.value) {
      onFailure();
      return;
    }
    sessionJar
      .restore({ ...this.cookie, value: this.cookie.value })
      .then((isRestored) => (isRestored ? onSuccess() : onFailure()), onFailure);
  }
}
