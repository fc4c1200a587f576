/*
 * Plays a looping animation while it polls for the whole tote cart, and calls `onReady` once the
 * cart holds at least one piece of clothing. The answers go into the store on the way, so the cart
 * is there before anyone is told.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { customerChanged } from '@/common/events/facts';
import { ask } from '@/common/requests/ask';
import { usePoll } from '@/common/requests/Poll';
import { colors } from '@/common/theme';
import { SafeAreaView } from '@/common/ui/edges/SafeAreaView';
import { scaleSize } from '@/common/ui/scaleSize';
import { VectorAnimation } from '@/platform/views/VectorAnimation';
import { rootStores } from '@/stores';
import { DelayedHomeButton } from './HomeButton';
import { packingTote } from './packingTote';

/** Shows until the service has put clothes into a new member's tote cart. */
export function ToteCartWaitView({ onReady }: { onReady(): void }) {
  const poll = usePoll();
  // Keeps `onReady` out of the effect's dependencies, so that a parent that renders again does not
  // restart the poll.
  const leave = useEffectEvent(onReady);

  useEffect(() => {
    poll.start({
      ask: () => ask(SERVICE_TYPES.toteCart.QUERY_ME_TOTECART, {}),
      waitMs: 2000,
      onAnswer({ me }) {
        // Every answer with a `me` is stored, even while the cart is still empty.
        if (me) rootStores.toteCartStore.updateToteCart(me.tote_cart);
        // A missing `me`, a missing cart and an empty list of clothes all mean another round.
        if (!me?.tote_cart?.clothing_items?.length) return 'again';
        customerChanged();
        leave();
        return 'done';
      },
    });
  }, [poll]);

  return (
    <SafeAreaView testID="tote-cart-wait" style={styles.screen}>
      <VectorAnimation source={packingTote} loop style={styles.animation} />
      <DelayedHomeButton />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  animation: { width: scaleSize(260), height: scaleSize(260) },
});
