import { makeObservable, observable, runInAction } from 'mobx';

/** The pauses between reports of an end that stays. After the last it takes her touch. */
const PAUSES_MS = [2000, 4000, 8000, 16_000, 32_000] as const;

/** A row that takes the place of a spacer changes no length, so no measure follows it. */
const LAYOUT_MS = 250;

interface Measures {
  offset: number;
  /** Both lengths are 0 while a browser's screen is covered. */
  visibleLength: number;
  contentLength: number;
}

/**
 * Tells when a list stands near its end: at once for a new end, and again at growing intervals for
 * one that stays, as it does when a page has failed. `onEnd` answers false if it is the last.
 */
export class EndWatch {
  /** Within a screen of the end, so that what moves there starts before she sees it. */
  isNear = false;
  private readonly measures: Measures = { offset: 0, visibleLength: 0, contentLength: 0 };
  /** Until the last row has its place, the content may be shorter than the list. */
  private lastRow: 'absent' | 'drawn' | 'placed' = 'absent';
  private reportedAt: number | null = null;
  private timer?: ReturnType<typeof setTimeout>;

  constructor(private readonly getSettings: () => { screens: number; onEnd?(): unknown }) {
    makeObservable(this, { isNear: observable });
  }

  lastRowDrawn() {
    this.lastRow = 'drawn';
    this.reportedAt = null;
    this.after(LAYOUT_MS, () => this.contentMeasured(this.measures.contentLength));
  }

  lastRowGone() {
    this.lastRow = 'absent';
    clearTimeout(this.timer);
  }

  contentMeasured(contentLength: number) {
    if (this.lastRow === 'drawn') {
      this.lastRow = 'placed';
      clearTimeout(this.timer);
    }
    this.measured({ contentLength });
  }

  /** A new length alone is no new end: a footer may come and go with each failed request. */
  measured(measures: Partial<Measures>) {
    this.take(measures);
    if (this.measures.visibleLength === 0) this.reportedAt = null;
    if (this.reportedAt === null) this.report(0);
  }

  /** She scrolls or touches the list. */
  stirred(measures?: Measures) {
    this.take(measures);
    if (this.reportedAt === null || Date.now() - this.reportedAt >= PAUSES_MS[0]) this.report(0);
  }

  private take(measures?: Partial<Measures>) {
    Object.assign(this.measures, measures);
    runInAction(() => {
      this.isNear = this.isWithin(1);
    });
  }

  private isWithin(screens: number) {
    const { offset, visibleLength, contentLength } = this.measures;
    // Offsets come in fractions of a point.
    return contentLength - visibleLength - offset <= screens * visibleLength + 1;
  }

  private report(repeats: number) {
    const { visibleLength, contentLength } = this.measures;
    if (this.lastRow !== 'placed' || visibleLength === 0 || contentLength === 0) return;
    const { screens, onEnd } = this.getSettings();
    if (!this.isWithin(screens)) return;

    this.reportedAt = Date.now();
    const pause = PAUSES_MS[repeats];
    if (pause) this.after(pause, () => this.report(repeats + 1));
    if (onEnd?.() === false) clearTimeout(this.timer);
  }

  private after(ms: number, act: () => void) {
    clearTimeout(this.timer);
    this.timer = setTimeout(act, ms);
  }
}
