import { action, makeObservable, observable } from 'mobx';
import { session } from '@/stores/customer/session';
import { askUntilFound, type Search } from '../requests/askUntilFound';
import { Poll } from '../requests/Poll';
import { PageNumbers } from './PageNumbers';
import type { ListScroll } from './useListScroll';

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
  clear(): void;
  /** Whether the list begins with just this page 1. */
  beginsWith(data: Data): boolean;
}

export interface LoaderSettings<Data> {
  /**
   * Null is what an answer has that lacks its record: for page 1 there is no such thing, a later
   * page has failed.
   */
  request(page: number): Promise<Data | null>;
  /** Runs for every accepted answer, once the list holds it. */
  onAnswer?(data: Data, arrival: { page: number; wasEmpty: boolean }): void;
  /** Where she stands in the list: new items above her wait until she is back at the top. */
  scroll?: Pick<ListScroll, 'isFarDown' | 'returnToTop' | 'listen'>;
  /**
   * Runs when page 1 has replaced the items, unless she was only away. By default she then reads it from
   * the top.
   */
  onReplace?(): void;
  /** Page 1 has failed for some rounds, or a later page has. */
  onFailure?(): void;
  /** Nothing is asked at the start: the list waits for `startOver`. */
  startsIdle?: boolean;
  /** A list's own condition for a further page, beside `isMore`. */
  mayLoadMore?(): boolean;
  /** For a list out of which she takes items while she reads it: see `PageNumbers`. */
  countGone?(answer?: Data): number;
  /**
   * What a pull-to-refresh does to a request that is under way. By default it overtakes a later
   * page and waits for a first one.
   */
  pull?: 'overtakeLaterPage' | 'overtake' | 'ignore';
}

const MOST_FRUITLESS_PAGES = 3;

/**
 * Asks for the pages of a list, one at a time. Only the latest request ever changes anything. Page 1
 * is asked until it comes, a later one again when the list reports its end.
 */
export class PagedLoader<Data, Held extends Pages<Data> = Pages<Data>> {
  /** A pull-to-refresh is under way. */
  refreshing = false;
  /** How it stands with page 1. */
  status: Search<Data>['status'] = 'asking';
  /** The request under way. */
  private request: { page: number } | null = null;
  /** Its beginning may be another one by now, which she'll see when she is back at the top. */
  private isOld = false;
  /** What the list holds belongs to other filters, or to another customer. */
  private isOutdated = false;
  private readonly poll = new Poll();
  private readonly numbers = new PageNumbers<Data>(
    (answer) => this.getSettings().countGone?.(answer) ?? 0,
  );
  private readonly renewal = new Poll();
  private fruitlessPages = 0;
  private isStopped = false;
  private stopListening?: () => void;

  constructor(
    readonly pages: Held,
    private readonly getSettings: () => LoaderSettings<Data>,
  ) {
    makeObservable<this, 'request' | 'isOutdated' | 'send' | 'hearFirstPage' | 'accept' | 'fail'>(
      this,
      {
        refreshing: observable,
        status: observable,
        request: observable.ref,
        isOutdated: observable,
        startOver: action,
        askAgain: action,
        send: action,
        hearFirstPage: action,
        accept: action,
        fail: action,
      },
    );
  }

  get items(): Held['items'] {
    return this.pages.items;
  }

  /** The next page to ask for. */
  get page() {
    return this.pages.page;
  }

  get isMore() {
    return this.pages.isMore && this.status !== 'missing';
  }

  /** A reload with other filters is under way. An empty list says itself that it waits. */
  get filtersRefresh() {
    return this.isOutdated && this.items.length > 0;
  }

  get isLoading() {
    return this.request !== null;
  }

  /** What has come since her session ended was meant for a visitor. */
  get isAnswered() {
    const isHers = !session.customerId || !session.needsSignIn;
    return isHers && this.status === 'found' && !this.isLoading;
  }

  start() {
    this.isStopped = false;
    this.stopListening = this.getSettings().scroll?.listen(() => this.isOld && this.renew());
    if (!this.getSettings().startsIdle) this.send();
  }

  /** For a screen that is gone: nothing is sent any more, and what arrives is dropped. */
  stop() {
    this.isStopped = true;
    this.stopListening?.();
    this.poll.stop();
    this.renewal.stop();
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

  /**
   * The list is another one: other filters, another customer. Page 1 takes its place, and she reads it
   * from the top. So she does after a pull, but what she pulls stays hers, whatever comes of it.
   */
  startOver = (why?: 'pull') => {
    const isPull = why === 'pull';
    const { pull = 'overtakeLaterPage' } = this.getSettings();
    const isOnItsWay = this.isLoading && this.status !== 'failing';
    if (isPull && pull === 'ignore' && isOnItsWay) return;
    this.pages.rewind();
    if (isPull) this.refreshing = true;
    else this.isOutdated = true;
    if (!isPull) this.sendSoon();
    else if (pull === 'overtake' || !isOnItsWay || this.request?.page !== 1) this.send();
  };

  /** What makes it another list often comes as several changes at a time: they are one request. */
  private sendSoon() {
    this.poll.stop();
    this.renewal.stop();
    const waiting = { page: 1 };
    this.request = waiting;
    setTimeout(() => this.request === waiting && this.send(), 0);
  }

  /**
   * The same list, which may have changed while she was away. She keeps her place, unless it begins with
   * something else by now. What hasn't come yet is asked for at once.
   */
  askAgain = () => {
    if (this.status === 'failing' || this.status === 'missing') {
      this.pages.rewind();
      this.send();
    } else if (!this.isLoading && this.status === 'found') this.compareFirstPage();
  };

  /**
   * What the list holds has grown old. Further down she keeps her place, and the garments before her are
   * asked for by their ids: see `useFreshGarments`.
   */
  renew = () => {
    // A later page that is on its way belongs to the old list.
    this.isOld = this.isFarDown || (this.isLoading && this.page > 1);
    if (this.isOld) return;
    // An empty list may have been a visitor's.
    if (this.status === 'found' && this.items.length === 0) this.startOver();
    else this.askAgain();
  };

  private get isFarDown() {
    const { scroll } = this.getSettings();
    return scroll ? scroll.isFarDown : this.page > 2;
  }

  private compareFirstPage() {
    this.renewal.start({
      ask: async () => this.getSettings().request(1),
      onAnswer: (data) => {
        if (!data) return 'again';
        if (this.pages.beginsWith(data)) {
          this.getSettings().onAnswer?.(data, { page: 1, wasEmpty: false });
        } else if (this.getSettings().scroll?.isFarDown) {
          // She has read on meanwhile.
          this.isOld = true;
        } else {
          const { length } = this.items;
          // Otherwise page 2 would have been asked for.
          const hasReachedEnd = this.page > 2 || !this.isMore;
          this.pages.rewind();
          this.accept(data, 1, 1, true);
          // It won't report its end again.
          if (hasReachedEnd && this.items.length === length) this.loadMore();
        }
        return 'done';
      },
    });
  }

  private send() {
    if (this.isStopped) return;
    const { page } = this;
    if (this.renewal.isRunning) this.isOld = true;
    this.renewal.stop();
    this.request = { page };
    const number = this.numbers.numberOf(page);
    const ask = async () => this.getSettings().request(number);

    if (page === 1) {
      this.status = 'asking';
      this.fruitlessPages = 0;
      askUntilFound(this.poll, ask, (search) => this.hearFirstPage(search));
      return;
    }
    this.poll.start({
      ask,
      waitMs: 0,
      limit: 1,
      outlivesSession: true,
      onAnswer: (data) => {
        if (data === null) return 'again';
        this.accept(data, page, number);
        return 'done';
      },
      onLimit: () => this.fail(),
    });
  }

  private hearFirstPage(search: Search<Data>) {
    this.status = search.status;
    if (search.status === 'found') return this.accept(search.found, 1, 1);
    if (this.isOutdated) this.pages.clear();
    if (search.status === 'missing') return this.fail();
    this.getSettings().onFailure?.();
  }

  private accept(data: Data, page: number, number: number, keepsPlace = false) {
    const { onAnswer, scroll, onReplace = scroll?.returnToTop } = this.getSettings();
    const lengthBefore = this.items.length;
    this.pages.add(data, page);
    this.numbers.accept(data, page, number, this.items.length);
    this.status = 'found';
    this.isOutdated = false;
    if (page === 1) this.isOld = false;
    this.settle();
    if (page === 1 && !keepsPlace) onReplace?.();
    onAnswer?.(data, { page, wasEmpty: lengthBefore === 0 });

    // A list that didn't grow won't report its end again, and its footer would spin for ever.
    const hasGrown = this.items.length > (page === 1 ? 0 : lengthBefore);
    this.fruitlessPages = hasGrown ? 0 : this.fruitlessPages + 1;
    if (!hasGrown && this.fruitlessPages <= MOST_FRUITLESS_PAGES) this.loadMore();
  }

  private fail() {
    this.settle();
    this.getSettings().onFailure?.();
  }

  private settle() {
    this.request = null;
    this.refreshing = false;
  }
}
