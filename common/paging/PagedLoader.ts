import { action, makeObservable, observable } from 'mobx';
import { callbackErrors } from '@/api/callbackErrors';

/** Where a list keeps what has arrived: in the screen (`HeldPages`) or in a store. */
export interface Pages<Data> {
  readonly items: readonly unknown[];
  /** The next page to ask for, from 1. */
  readonly page: number;
  readonly isMore: boolean;
  /** Makes page 1 the next again. The items stay until it arrives. */
  rewind(): void;
  /** Page 1 replaces the items, any other follows them. */
  add(data: Data, page: number): void;
}

export interface LoaderSettings<Data> {
  /** Null counts as a failure: it is what an answer has that lacks its record. */
  request(page: number): Promise<Data | null>;
  /** Runs for every accepted answer, once the list holds it. */
  onAnswer?(data: Data, arrival: { page: number; wasEmpty: boolean }): void;
  /** Runs when page 1 has replaced the items: the place to scroll back to the top. */
  onReplace?(): void;
  onFailure?(): void;
  /** Nothing is asked at the start: the list waits for a `restart`. */
  startsIdle?: boolean;
  /** A list's own condition for a further page, beside `isMore`. */
  mayLoadMore?(): boolean;
  /**
   * What a pull-to-refresh does to a request that is under way. By default it overtakes a later
   * page and waits for a first one.
   */
  pull?: 'overtakeLaterPage' | 'overtake' | 'ignore';
}

const MOST_FRUITLESS_PAGES = 3;

/** Asks for the pages of a list, one at a time. Only the latest request ever changes anything. */
export class PagedLoader<Data, Held extends Pages<Data> = Pages<Data>> {
  /** A pull-to-refresh is under way. */
  refreshing = false;
  /** A reload with other filters is under way. */
  filtersRefresh = false;
  /** The request under way: its identity tells it from those that it overtook. */
  private request: { page: number } | null = null;
  private fruitlessPages = 0;
  private isStopped = false;

  constructor(
    readonly pages: Held,
    private readonly getSettings: () => LoaderSettings<Data>,
  ) {
    makeObservable<this, 'request' | 'accept' | 'fail'>(this, {
      refreshing: observable,
      filtersRefresh: observable,
      request: observable.ref,
      reload: action,
      refresh: action,
      restart: action,
      accept: action,
      fail: action,
    });
  }

  get items(): Held['items'] {
    return this.pages.items;
  }

  /** The next page to ask for. */
  get page() {
    return this.pages.page;
  }

  get isMore() {
    return this.pages.isMore;
  }

  get isLoading() {
    return this.request !== null;
  }

  start() {
    this.isStopped = false;
    if (!this.getSettings().startsIdle) this.send();
  }

  /** For a screen that is gone: nothing is sent any more, and what arrives is dropped. */
  stop() {
    this.isStopped = true;
    this.request = null;
  }

  /** The end of the list is near. False when there is no further page. */
  loadMore = () => {
    if (!this.isLoading && this.isMore && this.getSettings().mayLoadMore?.() !== false) this.send();
    return this.isMore;
  };

  /** Asks for the next page even after the last one: the list may have grown since. */
  loadNext = () => {
    if (!this.isLoading) this.send();
  };

  /** The filters have changed: asks for page 1 at once. */
  reload = () => {
    this.pages.rewind();
    this.filtersRefresh = true;
    this.send();
  };

  /** Pull-to-refresh. */
  refresh = () => {
    const { pull = 'overtakeLaterPage' } = this.getSettings();
    if (pull === 'ignore' && this.isLoading) return;
    this.pages.rewind();
    this.refreshing = true;
    if (pull === 'overtake' || this.request?.page !== 1) this.send();
  };

  /**
   * Another customer is signing in or out. Page 1 is asked for a moment later, because her record
   * isn't stored yet; `indicator` says what shows until it arrives.
   */
  restart = (indicator?: 'refreshing' | 'filtersRefresh') => {
    const waiting = { page: 1 };
    this.request = waiting;
    this.pages.rewind();
    if (indicator) this[indicator] = true;
    setTimeout(() => this.request === waiting && this.send(), 0);
  };

  private async send() {
    if (this.isStopped) return;
    const request = { page: this.page };
    this.request = request;
    if (request.page === 1) this.fruitlessPages = 0;

    try {
      const data = await this.getSettings().request(request.page);
      if (this.request !== request) return;
      if (data === null) this.fail();
      else this.accept(data, request.page);
    } catch (failure) {
      // The gateway's failures are texts, and it has logged them.
      if (failure instanceof Error) {
        console.error(failure);
        callbackErrors.report(failure);
      }
      if (this.request === request) this.fail();
    }
  }

  private accept(data: Data, page: number) {
    const { onAnswer, onReplace } = this.getSettings();
    const lengthBefore = this.items.length;
    this.pages.add(data, page);
    this.settle();
    if (page === 1) onReplace?.();
    onAnswer?.(data, { page, wasEmpty: lengthBefore === 0 });

    // A list that didn't grow won't report its end again, and its footer would spin for ever.
    const hasGrown = this.items.length > (page === 1 ? 0 : lengthBefore);
    this.fruitlessPages = hasGrown ? 0 : this.fruitlessPages + 1;
    if (!hasGrown && this.fruitlessPages <= MOST_FRUITLESS_PAGES) this.loadMore();
  }

  /** Not shown: the list keeps what it has, and a pull or its end asks again. */
  private fail() {
    this.settle();
    this.getSettings().onFailure?.();
  }

  private settle() {
    this.request = null;
    this.refreshing = false;
    this.filtersRefresh = false;
  }
}
