import dayjs, { type Dayjs } from 'dayjs';
import sample from 'lodash/sample';
import { makeObservable, observable } from 'mobx';
import { SERVICE_TYPES } from '@/api';
import { ask } from '@/common/requests/ask';
import { sendInPassing } from '@/common/requests/inPassing';
import { rootStores } from '@/stores';
import type { Greeting } from '@/stores/customer/greetings';
import { getCandidates } from './greetingRules';

const KEPT_MINUTES = 30;

/** Asks for the greetings once a day, and picks a new one at most every half hour. */
export class Greeter {
  greeting: Greeting | undefined = undefined;
  /** Of the latest focus. */
  hour = dayjs().hour();

  private isAsking = false;
  private askedAt?: Dayjs;
  private chosenAt?: Dayjs;

  constructor() {
    makeObservable(this, { greeting: observable.ref, hour: observable });
  }

  onFocus = () => {
    const now = dayjs();
    this.hour = now.hour();
    if (this.isAsking) return;
    if (!this.askedAt?.isSame(now, 'day')) this.ask();
    else if (now.diff(this.chosenAt, 'minute') > KEPT_MINUTES) this.choose();
  };

  ask = () => {
    if (this.isAsking) return;
    this.isAsking = true;
    ask(SERVICE_TYPES.me.QUERY_GREETINGS, {})
      .then(
        ({ me }) => {
          this.askedAt = dayjs();
          rootStores.currentCustomerStore.updateGreetings(me?.subscription?.greetings);
        },
        // The next focus asks again. Until then she reads one of those that are there.
        () => {},
      )
      .finally(() => {
        this.isAsking = false;
        this.choose();
      });
  };

  private choose() {
    this.chosenAt = dayjs();
    const { greetings } = rootStores.currentCustomerStore;
    const greeting = sample(getCandidates(greetings, this.chosenAt, this.greeting));
    if (!greeting) return;

    this.greeting = greeting;
    if (!greeting.id) return;
    // Should this fail, she may merely see the greeting again.
    sendInPassing(SERVICE_TYPES.me.MUTATION_MARK_GREETING_VIEWED, {
      input: { greeting_id: greeting.id },
    });
  }
}
