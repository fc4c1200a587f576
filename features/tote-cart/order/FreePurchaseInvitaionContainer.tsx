/*
 * Asks her to accept or decline an offer that comes with a locked tote, then moves on to the next
 * screen. Accepting waits for the service, declining does not, and a refusal shows a message whose
 * button also leads on. All ways out run through `goOn`, and the shared `hasLeft` flag lets only
 * the first of them navigate. A timer withdraws the accept button when the offer has run out.
 */
import { observer } from 'mobx-react';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { totesChanged } from '@/common/events/facts';
import { isDoneInTote } from '@/common/loaders/isDoneInTote';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { sendInPassing } from '@/common/requests/inPassing';
import { useSender } from '@/common/requests/useSender';
import { colors, fontSize } from '@/common/theme';
import { ActionBar, ActionButton } from '@/common/ui/buttons/ActionBar';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { SafeAreaView } from '@/common/ui/NavigationBar';
import { Text } from '@/common/ui/text/Text';
import { useBackKey } from '@/common/useBackKey';
import { chinaNow, readDate } from '@/platform/clocks';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import { FreePurchaseOffer } from './FreePurchaseOffer';

/**
 * The hint on the screen names the same 5 minutes in its text, so the two must change together.
 */
const OPEN_FOR_MINUTES = 5;

/**
 * Compares the clock with the lock time once a second. The difference counts whole minutes: 4:59
 * gives 4 and the offer stands, 5:00 gives 5 and it is over.
 */
function useIsExpired(firstLockedAt: Maybe<string>) {
  const [isExpired, setIsExpired] = useState(false);
  useEffect(() => {
    const lockedAt = readDate(firstLockedAt);
    // Without a readable lock time the offer never expires here. Once expired, the effect runs
    // again and sets no new timer.
    if (!lockedAt || isExpired) return;
    const timer = setInterval(
      () => setIsExpired(chinaNow().diff(lockedAt, 'minute') >= OPEN_FOR_MINUTES),
      1000,
    );
    return () => clearInterval(timer);
  }, [firstLockedAt, isExpired]);
  return isExpired;
}

export default observer(function FreePurchaseInvitaionContainer({
  navigation,
  route,
}: ScreenProps<'FreePurchaseInvitaion'>) {
  const { free_purchase_type: offer, questionnaire, tote_id, first_locked_at } = route.params;
  const { INVITE_TOTE_FREE_PURCHASE } = SERVICE_TYPES.freePurchase;
  const isExpired = useIsExpired(first_locked_at);
  const sender = useSender();
  // A ref, because callbacks made in an earlier render must see the change at once.
  const hasLeft = useRef(false);
  useBackKey(() => {});

  // The change is announced even if she has left already; only the navigation is limited to once.
  function goOn(accepted?: { free_purchase_clothing_slot_count: Maybe<number> }) {
    totesChanged();
    if (hasLeft.current) return;
    hasLeft.current = true;
    // Replacing the screen keeps the answered invitation out of the way back. After a refusal or a
    // decline `accepted` is undefined and adds no slot count.
    if (questionnaire) navigation.replace('RateToteSwap', { questionnaire, tote_id, ...accepted });
    else navigation.replace('ToteLockSuccess', accepted);
  }

  // Stays silent if she has moved on meanwhile, so the message can't cover a later screen.
  function showSoldOut() {
    if (hasLeft.current || !sender.isOpen) return;
    rootStores.modalStore.show(
      <CustomAlertView
        message="活动太火爆了，衣服已被其他用户抢走了，请期待下次邀请"
        cancel={{ title: '我知道了', onClick: () => goOn() }}
      />,
    );
  }

  function accept() {
    if (hasLeft.current) return;
    sender.mutate(
      INVITE_TOTE_FREE_PURCHASE,
      { input: { tote_id: String(tote_id), accept: true } },
      {
        // Its garments are in the tote from then on.
        isDone: () => isDoneInTote(tote_id, (tote) => !!tote.tote_free_purchase),
        onDone: () => goOn({ free_purchase_clothing_slot_count: offer.clothing_slot_count }),
        onRefusal: showSoldOut,
      },
    );
  }

  // She leaves first and the answer is sent afterwards, so a slow or failed request can't hold her
  // here.
  function decline() {
    if (hasLeft.current) return;
    goOn();
    // Unanswered, the invitation runs out by itself.
    sendInPassing(INVITE_TOTE_FREE_PURCHASE, {
      input: { tote_id: String(tote_id), accept: false },
    });
  }

  return (
    <SafeAreaView style={styles.screen}>
      <FreePurchaseOffer offer={offer} />
      {!isExpired && <Text style={styles.hint}>请在5分钟内选择，以免错过本次体验机会</Text>}
      <ActionBar>
        <ActionButton title="下次再说" isOutlined onPress={decline} />
        {isExpired ? (
          <ActionButton title="邀请过期" disabled />
        ) : (
          <ActionButton title="立即体验" sender={sender} onPress={accept} />
        )}
      </ActionBar>
    </SafeAreaView>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  hint: {
    paddingVertical: 7,
    fontSize: fontSize.small,
    color: colors.accent,
    textAlign: 'center',
    backgroundColor: colors.tint,
  },
});
