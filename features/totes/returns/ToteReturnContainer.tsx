/*
 * Lets her book the return of a tote, or of its free items alone. WholeTote finds the tote first;
 * the form then describes what is open to return, and that one description feeds the booking, the
 * alerts' neighbours on the page and the check for a settled return. If nothing is left to book,
 * the form leaves for another screen.
 */
import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { colors } from '@/common/theme';
import { ActionBar } from '@/common/ui/buttons/ActionBar';
import { FormFields } from '@/common/ui/edges/FormFields';
import { FormScrollView } from '@/common/ui/edges/FormScrollView';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { rootStores } from '@/stores';
import type { CurrentTote } from '@/stores/orders/TotesStore';
import { WholeTote } from '../kit/WholeTote';
import { FreePurchaseReturnReasons } from './booking/FreePurchaseReturnReasons';
import { FreeServiceReturnChoice } from './booking/FreeServiceReturnChoice';
import { ReturnedToteSection } from './booking/ReturnedToteSection';
import { describeReturn, findSettled } from './booking/returnInput';
import { ToteReturnTopBanner } from './booking/ToteReturnTopBanner';
import { ToteScheduledReturn } from './booking/ToteScheduledReturn';
import { useOpeningAlerts } from './booking/useOpeningAlerts';
import { useReturnBooking } from './booking/useReturnBooking';
import { returnLook } from './parts/returnLook';
import { SubmitButton } from './parts/SubmitButton';

export default function ToteReturnContainer({ navigation, route }: ScreenProps<'ToteReturn'>) {
  // Without the flag the whole tote goes back, not just the free items.
  const { toteId, isOnlyReturnToteFreeProduct: isFreeOnly = false } = route.params;

  // The rating steps that led here are done with.
  return (
    <TitledScreen title="预约归还" onBack={navigation.popToTop}>
      <WholeTote id={toteId}>
        {(tote) => <ReturnForm navigation={navigation} tote={tote} isFreeOnly={isFreeOnly} />}
      </WholeTote>
    </TitledScreen>
  );
}

interface FormProps extends Pick<ScreenProps<'ToteReturn'>, 'navigation'> {
  tote: CurrentTote;
  isFreeOnly: boolean;
}

/**
 * A component of its own, because its hooks need a tote and WholeTote calls its children only once
 * it has one.
 */
const ReturnForm = observer(function ReturnForm({ navigation, tote, isFreeOnly }: FormProps) {
  // Reading current_totes while rendering makes the form follow the store, so a fresh answer about
  // her totes can change what is open.
  const open = describeReturn(tote, isFreeOnly, rootStores.totesStore.current_totes);
  useOpeningAlerts(navigation, tote, isFreeOnly);
  const booking = useReturnBooking(navigation, open);

  // Once she has sent it herself, the form is on its way out.
  const settled = findSettled(open);
  const { isCommitting } = booking;
  // Memoized because useFocusEffect runs again whenever its callback changes; a new function at
  // each render would repeat the toast or the navigation. It depends on the tote's id, so a new
  // record of the same tote doesn't set it off.
  const leaveSettled = useCallback(() => {
    // While a booking is being sent the form stays, even if the store already shows the tote as
    // settled; otherwise this would compete with the booking's own way out.
    if (!settled || isCommitting) return;
    if (settled === 'nothing') {
      rootStores.appStore.showToast('没有需要归还的商品', 'info');
      navigation.popToTop();
    } else {
      // Replaces the form, so that going back from the details doesn't return to a form with
      // nothing to book. Any value other than 'nothing' is the type of return that is already
      // booked.
      navigation.replace('ToteReturnDetail', { toteId: tote.id, scheduledReturnType: settled });
    }
  }, [settled, isCommitting, navigation, tote.id]);
  useFocusEffect(leaveSettled);

  // When the booking sends nothing, the pickup part is left out and the ground turns grey. The
  // tote section is left out when only free items go back.
  return (
    <>
      <FormScrollView ref={booking.pickup.form} style={booking.sendsNothing && styles.grey}>
        <FormFields sender={{ isBusy: isCommitting }}>
          <ToteReturnTopBanner {...open} />
          {open.freeService && (
            <>
              <FreeServiceReturnChoice
                open={open}
                chosen={booking.freeServiceReturnType}
                onChoose={booking.decide}
              />
              <View style={returnLook.gap} />
            </>
          )}
          {open.freePurchase && (
            <FreePurchaseReturnReasons
              open={open}
              reasons={booking.reasons}
              setReasons={booking.setReasons}
            />
          )}
          {!isFreeOnly && <ReturnedToteSection tote={tote} />}
          {!booking.sendsNothing && (
            <ToteScheduledReturn
              open={open}
              pickup={booking.pickup}
              method={booking.method}
              onMethod={booking.setMethod}
            />
          )}
        </FormFields>
      </FormScrollView>
      <ActionBar>
        <SubmitButton title="确认提交" isBusy={booking.isCommitting} onPress={booking.submit} />
      </ActionBar>
    </>
  );
});

const styles = StyleSheet.create({
  grey: { backgroundColor: colors.wash },
});
