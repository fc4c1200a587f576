import debounce from 'lodash/debounce';
import isEqual from 'lodash/isEqual';
import omit from 'lodash/omit';
import { observable, runInAction } from 'mobx';
import { rootStores } from '@/stores';
import { UIScreen } from '@/stores/app/UIScreen';

/** So long a section may keep its place, and those below it waiting, without any answer. */
const PATIENCE_MS = 8000;

/** What a section can show before its answer: that of the last visit, or what comes with the app. */
type EarlyContent = 'saved' | 'built in';

/** What stands for a section until she has seen it once on this phone. */
export interface SectionShape {
  height: number;
  /** The room above it. */
  top: number;
  content?: EarlyContent;
}

/** So many windows below her view a section is drawn, and asks. At first only what she sees does. */
const AHEAD = { atRest: 1, scrolling: 2 };

/**
 * Says which sections she has come near to: only they are drawn, and ask. Keeps what she looks at in
 * its place while their first answers come. Each has the height that it had at the last visit. At the
 * first visit none shows before those above it.
 */
export class SectionPlaces {
  private readonly near = observable.map<string, true>();
  /** A set would redraw every section at each answer. */
  private readonly answered = observable.map<string, true>();
  private readonly overdue = observable.map<string, true>();
  private readonly underWay: Record<string, number> = {};
  /** Those of which at least a part has come. */
  private readonly heard = new Set<string>();
  /** Without any answer it's the line that fails, not a section. */
  private readonly isServed = observable.box(false);
  private readonly measured: Record<string, number> = {};
  private readonly known: Readonly<Record<string, number>>;
  private readonly timers = new Set<ReturnType<typeof setTimeout>>();
  private ahead = 0;

  /** What she last saw of the `changing` section says nothing: all from there on waits for its answer. */
  constructor(changing = '') {
    this.known = omit(rootStores.bannerHomeStore.sectionHeights, changing);
  }

  /** For a feed that is gone. */
  stop = () => {
    for (const timer of this.timers) clearTimeout(timer);
    this.remember.cancel();
  };

  /** Call it once what she sees is there. */
  lookAhead() {
    this.ahead ||= AHEAD.atRest;
  }

  /**
   * Call it whenever she has scrolled or the sections have moved. Opens what is in view, and answers
   * with the next one below, to be opened in a quiet moment.
   */
  approach(order: readonly string[], shapes: Record<string, SectionShape>, offset: number) {
    if (offset > 0) this.ahead = AHEAD.scrolling;
    const { height } = UIScreen.window;
    const end = offset + height;
    let next: string | undefined;
    let top = 0;
    runInAction(() => {
      for (const section of order) {
        const shape = shapes[section];
        // What was saved shows without an answer: it can wait until she scrolls.
        const waits = this.ahead < AHEAD.scrolling && this.hasSaved(section, shape?.content);
        if (top < end) this.open(section);
        else if (!waits && top < end + this.ahead * height && !this.near.has(section)) {
          next ??= section;
        }
        const length = this.measured[section] ?? this.known[section];
        top += length ?? (shape ? shape.top + shape.height : 0);
      }
    });
    return next;
  }

  open(section: string) {
    if (this.near.has(section)) return;
    this.near.set(section, true);
    const timer = setTimeout(() => {
      if (this.answered.has(section)) return;
      const outcome = this.heard.has(section) ? this.answered : this.overdue;
      outcome.set(section, true);
    }, PATIENCE_MS);
    this.timers.add(timer);
  }

  isNear(section: string) {
    return this.near.has(section);
  }

  /**
   * The section has sent a request. Returns the function for its end, which may also be a failure or
   * what was saved: then it is no news.
   */
  expect(section: string) {
    let isOut = true;
    this.underWay[section] = (this.underWay[section] ?? 0) + 1;
    return (isNews = true) => {
      if (isNews) this.isServed.set(true);
      if (isOut) this.underWay[section] = (this.underWay[section] ?? 1) - 1;
      isOut = false;
      this.heard.add(section);
      if (this.overdue.has(section)) this.answered.set(section, true);
      else this.check(section);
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

  /** Whether a grey shape stands in its place, or nothing, as it keeps failing while others came. */
  placeOf(section: string, order: readonly string[], content?: EarlyContent) {
    const isBuiltIn = content === 'built in';
    const hasContent =
      this.isAnswered(section) ||
      this.hasSaved(section, content) ||
      (isBuiltIn && this.overdue.has(section));
    if (!hasContent) {
      return this.overdue.has(section) && this.isServed.get() ? 'given up' : 'awaited';
    }
    const above = order.slice(0, order.indexOf(section));
    return above.some((key) => this.mayStillMove(key)) ? 'awaited' : 'shown';
  }

  measure(section: string, height: number) {
    this.measured[section] = height;
    this.remember();
  }

  private hasSaved(section: string, content?: EarlyContent) {
    return !!content && this.known[section] !== undefined;
  }

  private mayStillMove(section: string) {
    return (
      this.known[section] === undefined && !this.isAnswered(section) && !this.overdue.has(section)
    );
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
