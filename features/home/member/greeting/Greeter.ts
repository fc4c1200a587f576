import sample from 'lodash/sample';
import { makeObservable, observable } from 'mobx';
import { SERVICE_TYPES } from '@/api';
import { ask } from '@/common/requests/ask';
import { inOneRedraw } from '@/common/requests/inOneRedraw';
import { sendInPassing } from '@/common/requests/inPassing';
import { phoneTime } from '@/platform/clocks';
import { rootStores } from '@/stores';
import type { Greeting } from '@/stores/customer/greetings';
import { getCandidates } from './greetingRules';

const KEPT_MS = 31 * 60_000;

/**
 * Asks for the greetings once a day, and picks a new one after more than half an hour. She is greeted
 * by her own time of day, wherever she is.
 */
export class Greeter {
  greeting: Greeting | undefined = undefined;
  /** By which she is greeted. */
  hour = phoneTime().getHours();

  private isAsking = false;
  private askedOn = '';
  private chosenAt = 0;

  constructor() {
    makeObservable(this, { greeting: observable.ref, hour: observable });
  }

  greet = () => {
    const now = phoneTime();
    this.hour = now.getHours();
    if (this.isAsking) return;
    if (this.askedOn !== now.toDateString()) this.ask();
    else if (Date.now() - this.chosenAt >= KEPT_MS) this.choose();
  };

  ask = () => {
    if (this.isAsking) return;
    this.isAsking = true;
    ask(SERVICE_TYPES.me.QUERY_GREETINGS, {})
      .then(
        ({ me }) => {
          this.askedOn = phoneTime().toDateString();
          rootStores.currentCustomerStore.updateGreetings(me?.subscription?.greetings);
        },
        // Her next return asks again. Until then she reads one of those that are there.
        () => {},
      )
      .finally(() => {
        this.isAsking = false;
        inOneRedraw(() => this.choose());
      });
  };

  private choose() {
    this.chosenAt = Date.now();
    const { greetings } = rootStores.currentCustomerStore;
    const greeting = sample(getCandidates(greetings, phoneTime(), this.greeting));
    if (!greeting) return;

    this.greeting = greeting;
    if (!greeting.id) return;
    // Should this fail, she may merely see the greeting again.
    sendInPassing(SERVICE_TYPES.me.MUTATION_MARK_GREETING_VIEWED, {
      input: { greeting_id: greeting.id },
    });
  }
}
