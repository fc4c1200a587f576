import { isWebLink } from '../links/isWebLink';
import type { PageState } from './WebView.types';

/**
 * The way back through a web view's pages. A view loses its own history when it has to start anew, after
 * a failed load, a sign-in or when the system has ended it: then these addresses lead on.
 */
export class PageHistory {
  private ofView: string[] = [];
  private viewGoesBack = false;
  private isLost = false;

  /** `latest` shows, or was last to be loaded. `earlier` are the pages before this view, oldest first. */
  constructor(
    public latest: string,
    private earlier: string[],
  ) {}

  /** All pages before the latest, oldest first. */
  get wayBack() {
    const pages = [...this.earlier, ...this.ofView];
    return pages.at(-1) === this.latest ? pages.slice(0, -1) : pages;
  }

  get canGoBack() {
    return this.viewGoesBack || this.earlier.length > 0;
  }

  onPageState({ url, loading, canGoBack }: Omit<PageState, 'title' | 'wayBack'>) {
    if (!isWebLink(url)) return;
    this.latest = url;
    // Android tells of the failed page once more after its failure.
    if (this.isLost) return;
    this.viewGoesBack = canGoBack;
    if (loading) return;
    const known = this.ofView.indexOf(url);
    this.ofView = known < 0 ? [...this.ofView, url] : this.ofView.slice(0, known + 1);
  }

  /** The view's own history no longer counts: an iPhone's lacks the failed page, Android's has it. */
  lose() {
    this.earlier = this.wayBack;
    this.ofView = [];
    this.viewGoesBack = false;
    this.isLost = true;
  }

  /** The address for a new view. */
  startAgain() {
    this.lose();
    this.isLost = false;
    return this.latest;
  }

  /** The address for a new view, or nothing if the present one can go back by itself. */
  goBack() {
    const before = this.viewGoesBack ? undefined : this.earlier.pop();
    if (!before) return;
    this.latest = before;
    this.ofView = [];
    this.isLost = false;
    return before;
  }
}
