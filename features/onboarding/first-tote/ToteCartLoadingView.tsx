/*
 * Keeps a waiting screen up while one poll goes through two phases. The first asks only for the
 * state of the cart until it is no longer being filled, and the second fetches the whole cart into
 * the store. Only then is `onReady` called, so whoever takes over can read the cart from the
 * store.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { totesChanged } from '@/common/events/facts';
import { ask } from '@/common/requests/ask';
import type { Poll } from '@/common/requests/Poll';
import { usePoll } from '@/common/requests/Poll';
import { colors } from '@/common/theme';
import { SafeAreaView } from '@/common/ui/edges/SafeAreaView';
import { rootStores } from '@/stores';
import { DelayedHomeButton } from './HomeButton';
import { StylingClip } from './StylingClip';

/**
 * Used as the wait of both phases.
 */
const ASK_EVERY_MS = 1000;

function awaitFilledCart(poll: Poll, onFilled: () => void) {
  poll.start({
    ask: () => ask(SERVICE_TYPES.toteCart.QUERY_ME_TOTECART_STATE, {}),
    waitMs: ASK_EVERY_MS,
    onAnswer({ me }) {
      // Only 'populating' keeps the poll going once `me` is there. Any other state, or no cart at
      // all, counts as filled.
      if (!me || me.tote_cart?.state === 'populating') return 'again';
      const customer = rootStores.currentCustomerStore;
      customer.displayCartEntry = me.display_cart_entry;
      // Fields of the answer win over the stored ones, and the rest are kept. If no subscription
      // is stored, none is made.
      customer.subscription &&= { ...customer.subscription, ...me.subscription };
      onFilled();
      return 'done';
    },
  });
}

function loadCart(poll: Poll, onLoaded: () => void) {
  poll.start({
    ask: () => ask(SERVICE_TYPES.toteCart.QUERY_ME_TOTECART, {}),
    waitMs: ASK_EVERY_MS,
    onAnswer({ me }) {
      if (!me) return 'again';
      // The store is filled before the event and the callback, so that both find the new cart in
      // it.
      rootStores.toteCartStore.updateToteCart(me.tote_cart);
      totesChanged();
      onLoaded();
      return 'done';
    },
  });
}

/** Shows until the service has filled her first tote cart, and the store holds it. */
export function ToteCartLoadingView({ onReady }: { onReady(): void }) {
  const poll = usePoll();
  // Calls the latest `onReady` without being a dependency, so a new callback from the parent does
  // not start the poll again.
  const leave = useEffectEvent(onReady);
  useEffect(() => awaitFilledCart(poll, () => loadCart(poll, () => leave())), [poll]);

  return (
    <SafeAreaView style={styles.screen}>
      <StylingClip
        text="衣箱服饰加载中…"
        clip={require('@/assets/videos/onboarding/packing.mp4')}
      />
      <DelayedHomeButton />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', backgroundColor: colors.white },
});
