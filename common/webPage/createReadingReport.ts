import { formatDate } from '@/platform/clocks';
import { rootStores } from '@/stores';
import { AnalyticsTracker } from '../analytics/AnalyticsTracker';
import type { PageScroll } from './WebView.types';

const TIME_PATTERN = 'YYYY/MM/DD HH:mm:ss';

function toPercent(share: number) {
  // Rounding can keep the last points of a page out of reach.
  if (share >= 0.99) return '100%';
  return `${Math.floor(share * 4) * 25}%`;
}

/** Reports how far each page was read, as it is left. A page that never scrolled isn't reported. */
export function createReadingReport(firstUrl: string) {
  let currentUrl = firstUrl;
  let beginTime = Date.now();
  let maxViewableHeight = 0;
  let contentHeight = 0;

  function finish() {
    if (!contentHeight) return;
    const now = Date.now();
    AnalyticsTracker.onEvent({
      id: 'finished_visit_web_page',
      label: '结束网页查看',
      attributes: {
        percent: toPercent(maxViewableHeight / contentHeight),
        url: currentUrl,
        begin_time: formatDate(beginTime, TIME_PATTERN),
        end_time: formatDate(now, TIME_PATTERN),
        portrait_id: rootStores.userPersonaStore.portrait?.id ?? null,
        offset_height: maxViewableHeight,
        content_height: contentHeight,
      },
    });
    beginTime = now;
    maxViewableHeight = 0;
    contentHeight = 0;
  }

  return {
    finish,

    onScroll(scroll: PageScroll) {
      maxViewableHeight = Math.max(maxViewableHeight, scroll.bottom);
      contentHeight = scroll.contentHeight;
    },

    onAddress(url: string) {
      if (url === currentUrl) return;
      finish();
      currentUrl = url;
    },
  };
}
