/*
 * Turns the list's visibility reports into page state, analytics events and a timed photo hint.
 * The hook returns one fixed list of two observers: one takes rows with any part in view, the
 * other rows that are at least 70 percent visible. Both write to the page object of the first
 * render, so the caller has to keep the same page for the life of the screen.
 */
import { useEffect, useRef, useState } from 'react';
import type { ViewabilityConfigCallbackPairs, ViewToken } from 'react-native';
import { WechatAdvisorContactChannels } from '@/common/advisor/WechatAdvisorContactChannels';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { Column } from '@/common/viewability/Column';
import type { DetailSection } from '@/common/viewability/getProductDetailChanges';
import {
  viewableItemsCustomerPhotos,
  viewableItemsInProductDetails,
} from '@/common/viewability/viewabilityTracker';
import { rootStores } from '@/stores';
import type { PageRow } from './getPageRows';
import type { ProductPage } from './ProductPage';

interface Change {
  viewableItems: ViewToken<PageRow>[];
  changed: ViewToken<PageRow>[];
}

const PHOTO_TIP_MS = 8000;
/**
 * Counts from zero, so the page is far down once the fourth row is the first one in view.
 */
const FIRST_FAR_ROW = 3;

/**
 * Rows are plain section names or objects with a key. Only customer photos pass, and flatMap drops
 * the others through the empty array. Rows that have left the view are reported too, with
 * isViewable false.
 */
function reportPosts(changed: Change['changed']) {
  const posts = changed.flatMap(({ item: row, isViewable }) => {
    if (typeof row === 'string' || row.key !== 'CustomerPhoto') return [];
    const { post, index } = row;
    return { item: post, index, isViewable, key: String(post.id) };
  });
  if (posts.length > 0) viewableItemsCustomerPhotos(posts, Column.ProductCustomerPhoto);
}

/** What follows from the rows that are in view: records, events, a hint and the way to the top. */
export function usePageVisibility(page: ProductPage) {
  const tipTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(tipTimer.current), []);

  // React Native's lists refuse new viewability pairs after the first render, so the state
  // initialiser builds them once, and isAdvisorReported lives as long as they do.
  const [observers] = useState((): ViewabilityConfigCallbackPairs => {
    let isAdvisorReported = false;

    function onAnyPartInView({ viewableItems: [first], changed }: Change) {
      // A browser's covered list loses its rows' heights one by one, the first ones first.
      if (first && page.isFocused) page.isFarDown = (first.index ?? 0) >= FIRST_FAR_ROW;
      viewableItemsInProductDetails(changed, page.product);
    }

    function onMostInView({ viewableItems, changed }: Change) {
      const { guideStore } = rootStores;
      const shows = (section: DetailSection) => viewableItems.some(({ item }) => item === section);
      reportPosts(changed);

      // Without a picture its row has no height, and is never in view.
      if (shows('AdvisorBanner') && !isAdvisorReported) {
        isAdvisorReported = true;
        AnalyticsTracker.onEvent({
          id: 'advisor_button_viewable',
          label: '添加时尚顾问入口显示',
          attributes: { channel: WechatAdvisorContactChannels.selection_product_detail_page },
        });
      }

      const hasDetailPhotos = !!page.product?.product_detail_photos?.length;
      // The flag is in a shared store and is set before the timer starts, so later reports, from
      // this page or another, start no second hint.
      if (shows('Description') && hasDetailPhotos && !guideStore.productDetailTipGuide) {
        guideStore.productDetailTipGuide = true;
        page.showsPhotoTip = true;
        tipTimer.current = setTimeout(() => {
          page.showsPhotoTip = false;
        }, PHOTO_TIP_MS);
      }
    }

    return [
      {
        viewabilityConfig: { viewAreaCoveragePercentThreshold: 0 },
        onViewableItemsChanged: onAnyPartInView,
      },
      {
        viewabilityConfig: { itemVisiblePercentThreshold: 70 },
        onViewableItemsChanged: onMostInView,
      },
    ];
  });

  return observers;
}
