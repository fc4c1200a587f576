/*
 * Gives the look cards of a screen their two handlers and does the analytics for them. A product
 * tap is reported at once, whereas arrow taps are added up and sent as one event.
 */
import { useEffect, useMemo, useRef } from 'react';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import type { Look, LookProduct } from '@/common/products/looks/Look';
import type { Column } from '@/common/viewability/Column';
import type { LookParams } from './LookParams';

export interface LookActions {
  column: Column;
  openProduct(product: LookProduct, look: Look): void;
  countArrowTap(): void;
}

/** What the look cards of a screen do. The arrow taps are reported when the screen closes. */
export function useLookActions(
  navigation: AppNavigation,
  { look_entrance }: LookParams,
  column: Column,
): LookActions {
  // A ref, so that counting a tap doesn't draw the screen again.
  const arrowTaps = useRef(0);

  // Only the cleanup does work. It also runs when the entrance changes, and setting the count to
  // zero keeps those taps from being reported a second time.
  useEffect(
    () => () => {
      const count = arrowTaps.current;
      if (count === 0) return;
      arrowTaps.current = 0;
      AnalyticsTracker.onEvent({
        id: 'products_look_alter',
        attributes: { count, look_alter_entrance: look_entrance },
      });
    },
    [look_entrance],
  );

  // The same object is kept between renders, or the memoized cards would all be drawn again.
  return useMemo(
    () => ({
      column,
      openProduct(item, { id }) {
        navigation.push('Details', { item, column });
        AnalyticsTracker.onEvent({ id: 'look_click_product', attributes: { look_entrance, id } });
      },
      countArrowTap() {
        arrowTaps.current += 1;
      },
    }),
    [navigation, look_entrance, column],
  );
}
