import { comparer, computed, makeObservable, observable } from 'mobx';
import { totesChanged } from '@/common/events/facts';
import { ListScroll } from '@/common/paging/useListScroll';
import type { PhotoList } from '@/features/community/kit/feed/usePhotoFeed';
import type { PortraitPicks } from '@/features/tote-cart/kit/personal/PersonalCloset';
import { SectionPlaces } from './SectionPlaces';

/** The header, the arc and the bars have all come to rest by then. */
const LAST_EFFECT_OFFSET = 600;

export interface Reloader {
  reload(): unknown;
  /** The end of the feed's reload depends on it; `alone`: on nothing else while it is drawn. */
  isAwaited?: boolean | 'alone';
}

/** What the rows of one home feed share. */
export class Feed {
  readonly scroll = new ListScroll(LAST_EFFECT_OFFSET);
  readonly places: SectionPlaces;
  /** A pull-to-refresh is under way. */
  refreshing = false;
  /** Handed over by the section that loads them, once that is drawn. */
  photos: PhotoList | null = null;
  /** Those of her portrait, which several sections share. */
  picks?: PortraitPicks = undefined;
  /** So far down reaches what stands at its top in place of the header. */
  offerEnd = 0;

  /** The latest reload, while it is under way. */
  private underWay?: object;
  private readonly reloaders = new Set<Reloader>();

  constructor(
    private readonly reloadEndsWith: 'first section' | 'last section',
    changingSection?: string,
  ) {
    this.places = new SectionPlaces(changingSection);
    makeObservable(this, {
      refreshing: observable,
      photos: observable.ref,
      picks: observable.ref,
      offerEnd: observable,
      posts: computed({ equals: comparer.shallow }),
      isMore: computed,
    });
  }

  get posts() {
    return this.photos?.items ?? [];
  }

  /** Whether more posts may come. */
  get isMore() {
    return this.photos?.isMore ?? true;
  }

  add(reloader: Reloader) {
    this.reloaders.add(reloader);
    return () => void this.reloaders.delete(reloader);
  }

  /** Asks every section that is drawn again, also while another reload is under way. */
  reload = async () => {
    const latest = {};
    this.underWay = latest;
    const ends: unknown[] = [];
    let aloneEnds: unknown;
    for (const { reload, isAwaited } of [...this.reloaders]) {
      const end = reload();
      if (isAwaited) ends.push(end);
      if (isAwaited === 'alone') aloneEnds = end;
    }
    const isRace = this.reloadEndsWith === 'first section' && ends.length > 0;
    await (aloneEnds ?? (isRace ? Promise.race(ends) : Promise.all(ends)));

    if (this.underWay !== latest) return;
    this.underWay = undefined;
    this.refreshing = false;
  };

  pull = () => {
    if (this.underWay) return;
    this.refreshing = true;
    this.reload();
    // The totes tab tells of the same things as the card at the top.
    totesChanged();
  };
}
