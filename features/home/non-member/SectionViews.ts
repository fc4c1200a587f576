import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { formatDate } from '@/platform/clocks';
import { type FeedRow, isPhotoRow } from '../feed/feedRows';

/** All photo rows share one record. */
export const PHOTOS = 'CustomerPhotoItem';

const TRACKED = [
  'NewArrival',
  'PersonalClosetMustHave',
  'PersonalClosetOccasion',
  'PersonalClosetColorList',
  'FashionCases',
  PHOTOS,
];
const TIME = 'YYYY-MM-DD HH:mm:ss';

type ViewChange = Record<'viewableItems' | 'changed', { item: FeedRow; isViewable: boolean }[]>;

const keyOf = ({ item }: { item: FeedRow }) => (isPhotoRow(item) ? PHOTOS : item);

/** Measures how long each section was in view and how often it was tapped, for "view_home". */
export class SectionViews {
  private readonly open = new Map<string, { start: number; click: number }>();
  /** She is leaving for something that she tapped here, so the views go on. */
  private isOnErrand = false;

  onViewChange = ({ viewableItems, changed }: ViewChange) => {
    const inView = viewableItems.map(keyOf);
    for (const key of inView) {
      if (!TRACKED.includes(key) || this.open.has(key)) continue;
      this.open.set(key, { start: Date.now(), click: 0 });
    }

    // Photo rows come and go all the time. She has left them when a section is the lowest in view.
    const lowest = inView.at(-1) ?? '';
    const hasLeftPhotos = lowest !== PHOTOS && TRACKED.includes(lowest);
    const gone = changed
      .filter(({ isViewable }) => !isViewable)
      .map(keyOf)
      .filter((key) => TRACKED.includes(key));

    for (const key of gone.length > 0 ? gone : [PHOTOS]) {
      if (key !== PHOTOS || hasLeftPhotos) this.send(key, Date.now());
    }
  };

  onClick = (key = '') => {
    const record = this.open.get(key);
    if (record) record.click += 1;
    this.isOnErrand = true;
  };

  onFocusChange = (isFocused: boolean) => {
    if (!isFocused && !this.isOnErrand) this.sendAll();
    this.isOnErrand = false;
  };

  sendAll() {
    const end = Date.now();
    for (const key of [...this.open.keys()]) this.send(key, end);
  }

  private send(column: string, end: number) {
    const record = this.open.get(column);
    if (!record) return;
    this.open.delete(column);

    const { start, click } = record;
    const times = { start_time: formatDate(start, TIME), end_time: formatDate(end, TIME) };
    AnalyticsTracker.onEvent({
      id: 'view_home',
      attributes: { ...times, duration: end - start, column, click },
    });
  }
}
