/*
 * Leads her on once an order attempt has ended. finishOrder picks the next screen from what the
 * placed tote offers, while showRefusal turns the errors into a screen, a toast, a dialog, or the
 * last two together.
 */
import { toteCartChanged, totesChanged } from '@/common/events/facts';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import type { PlacedTote } from './OrderParams';
import { getError, type OrderError, translationErrorCode } from './orderErrors';
import { showErrorDialog } from './showErrorDialog';

const USED_TELEPHONE = 'error_used_telephone';

type Navigation = Pick<ScreenProps<'ToteLock'>['navigation'], 'navigate' | 'replace'>;

/**
 * Uses replace, so that going back doesn't return to the finished order. A free purchase goes
 * first and takes the questionnaire along; a null tote leads to plain success.
 */
export function finishOrder(navigation: Navigation, tote: Maybe<PlacedTote>) {
  const questionnaire = tote?.tote_swap_questionnaire;
  if (tote?.can_free_purchase && tote.free_purchase_type) {
    const { free_purchase_type, id: tote_id, first_locked_at } = tote;
    const params = { free_purchase_type, questionnaire, tote_id, first_locked_at };
    navigation.replace('FreePurchaseInvitaion', params);
  } else if (questionnaire) navigation.replace('RateToteSwap', { questionnaire, tote_id: tote.id });
  else navigation.replace('ToteLockSuccess');
}

/** Unlike in the cart, a toast and a dialog may show together. */
export function showRefusal(navigation: Navigation, errors: readonly OrderError[]) {
  // Counts only as the first error, and then nothing else is shown.
  if (errors[0]?.error_code === USED_TELEPHONE) {
    totesChanged();
    return navigation.navigate('AntiCheat');
  }

  const { toastError, alertError } = getError(errors);
  if (toastError[0]) {
    rootStores.appStore.showToastWithOpacity(toastError[0].message ?? '');
    toteCartChanged();
  }
  // One dialog at most, for the most pressing alert.
  const [error] = alertError;
  if (!error) return;
  if (error.error_code === 'error_need_identity_authentication') {
    return navigation.navigate('IdentityAuthentication');
  }
  // Without a route the main button's callback does nothing.
  const { route } = translationErrorCode(error.error_code);
  showErrorDialog(error, () => route && navigation.navigate(route));
}
