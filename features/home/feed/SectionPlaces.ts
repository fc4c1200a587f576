import debounce from 'lodash/debounce';
import isEqual from 'lodash/isEqual';
import { makeObservable, observable } from 'mobx';
import { rootStores } from '@/stores';

/** So long a section waits for the answers of those above it. */
const PATIENCE_MS = 8000;

/** What a section can show before its answer: that of the last visit, or what comes with the app. */
export type EarlyContent = 'saved' | 'built in';

/**
 * Keeps what she looks at in its place while the sections' first answers come. Each has the height
 * that it had at the last visit. At the first visit none shows before those above it.
 */
export class SectionPlaces {
  isPatient = true;
  /** A set would redraw every section at each answer. */
  private readonly answered = observable.map<string, true>();
  private readonly underWay: Record<string, number> = {};
  private readonly measured: Record<string, number> = {};
  private readonly known = rootStores.bannerHomeStore.sectionHeights;

  constructor() {
    makeObservable(this, { isPatient: observable });
  }

  /** Call it when the feed appears. Returns the function for its end. */
  start = () => {
    const timer = setTimeout(() => {
      this.isPatient = false;
    }, PATIENCE_MS);
    return () => {
      clearTimeout(timer);
      this.remember.cancel();
    };
  };

  /** The section has sent a request. Returns the function for its answer. */
  expect(section: string) {
    let isOut = true;
    this.underWay[section] = (this.underWay[section] ?? 0) + 1;
    return () => {
      if (isOut) this.underWay[section] = (this.underWay[section] ?? 1) - 1;
      isOut = false;
      this.check(section);
    };
  }

  /** Call it once the section is drawn: one that asks for nothing is complete. */
  check(section: string) {
    if (!this.underWay[section]) this.answered.set(section, true);
  }

  isAnswered(section: string) {
    return this.answered.has(section);
  }

  /** Of the last visit. */
  heightOf(section: string) {
    return this.known[section];
  }

  /** Whether a grey shape stands in its place. */
  isHeld(section: string, order: readonly string[], content?: EarlyContent) {
    const hasContent =
      this.isAnswered(section) ||
      (content && this.known[section] !== undefined) ||
      (content === 'built in' && !this.isPatient);
    if (!hasContent) return true;
    const above = order.slice(0, order.indexOf(section));
    // In this order: with nothing left to wait for, the end of the patience redraws no section.
    return above.some((key) => this.mayStillMove(key)) && this.isPatient;
  }

  measure(section: string, height: number) {
    this.measured[section] = height;
    this.remember();
  }

  private mayStillMove(section: string) {
    return this.known[section] === undefined && !this.isAnswered(section);
  }

  private readonly remember = debounce(() => {
    const { bannerHomeStore } = rootStores;
    const heights = { ...bannerHomeStore.sectionHeights };
    for (const [section, height] of Object.entries(this.measured)) {
      if (this.answered.has(section)) heights[section] = height;
    }
    if (!isEqual(heights, bannerHomeStore.sectionHeights)) bannerHomeStore.sectionHeights = heights;
  }, 1000);
}
