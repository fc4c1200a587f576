import { phoneTime } from '@/platform/clocks';
import { rootStores } from '@/stores';
import { type ResultPage, ResultPageType } from '../resultPages';

const NOTHING_DONE = {
  begin_playing: false,
  finished_playing: false,
  check_the_shopwindow: false,
  view_details: false,
};
export type LookViewFlag = keyof typeof NOTHING_DONE;

interface LookViewRecord extends Record<LookViewFlag, boolean> {
  id: string | null;
  begin_time: Date;
  end_time: Date | null;
  user_id: string | null;
  version: string;
}

const SEEN_AFTER_MS = 300;
/** A page counts as in view while no more than this share of it is off the screen. */
const MOST_HIDDEN = 0.1;

/** Keeps one record for each visit of a look, and posts them all at the end. */
export class LookViewRecorder {
  private readonly start_time = phoneTime();
  private closed: LookViewRecord[] = [];
  private open?: LookViewRecord;
  private inView?: ResultPage;
  /** The last page that stayed in view for long enough. */
  private seen?: ResultPage;
  private timer?: ReturnType<typeof setTimeout>;
  private isInFront = true;

  constructor(private readonly pages: readonly ResultPage[]) {}

  /** The position counts pages, with fractions. */
  scrolledTo(position: number) {
    const nearest = Math.round(position);
    const page = Math.abs(position - nearest) <= MOST_HIDDEN ? this.pages[nearest] : undefined;
    if (page === this.inView) return;
    this.inView = page;
    clearTimeout(this.timer);
    if (!page || page === this.seen) return;
    this.timer = setTimeout(() => {
      this.close();
      this.seen = page;
      this.begin();
    }, SEEN_AFTER_MS);
  }

  note(flag: LookViewFlag) {
    if (this.open) this.open[flag] = true;
  }

  /** A visit ends when another screen covers the look, and a new one begins when she is back. */
  setInFront(isInFront: boolean) {
    this.isInFront = isInFront;
    if (isInFront) this.begin();
    else this.close();
  }

  post() {
    clearTimeout(this.timer);
    this.close();
    rootStores.daqStore.submitRecommendServiceViewability();
    this.closed = [];
  }

  private begin() {
    if (this.open || !this.isInFront || this.seen?.type !== ResultPageType.VKU) return;
    this.open = {
      id: this.seen.data.id,
      begin_time: phoneTime(),
      end_time: null,
      ...NOTHING_DONE,
      user_id: rootStores.currentCustomerStore.id,
      version: rootStores.appStore.currentVersion,
    };
  }

  private close() {
    if (!this.open) return;
    this.closed = [...this.closed, { ...this.open, end_time: phoneTime() }];
    this.open = undefined;
    // The store saves it, so the next start posts what a killed app has left.
    rootStores.daqStore.updateRecommendServiceViewability({
      start_time: this.start_time,
      data: this.closed,
    });
  }
}
