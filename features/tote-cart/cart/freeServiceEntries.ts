/*
 * Reports how the raz entries in the cart are seen and tapped, and opens the page behind them.
 */
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import type { AppNavigation } from '@/common/navigation/AppNavigation';

const TAPS = {
  banner: { id: 'freeservice_shoppingcart_banner', label: '新衣箱banner入口点击' },
  popup: { id: 'freeservice_shoppingcart_pop', label: '新衣箱弹窗点击去开通raz' },
};

/** Reports that a way to the free selection has come into view. */
export const reportFreeServiceEntry = (scene: string) =>
  AnalyticsTracker.onEvent({ id: 'freeservice_appearance', attributes: { scene } });

/**
 * `from` picks the event, so a new entry needs its own line in `TAPS` first. The tap is reported
 * before the screen changes.
 */
export function goFreeService(navigation: AppNavigation, from: keyof typeof TAPS) {
  AnalyticsTracker.onEvent(TAPS[from]);
  navigation.navigate('OpenFreeService');
}
