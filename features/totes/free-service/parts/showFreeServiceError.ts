/*
 * Maps a refusal's error code to a dialog that shows the message with a button fit for the cause.
 * Codes with a remedy pass a handler that navigates to it.
 */
import { totesChanged } from '@/common/events/facts';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import type { Maybe } from '@/stores/records';
import { showChoice } from '../../parts/alerts';

interface Refusal {
  error_code: Maybe<string>;
  message: Maybe<string>;
}

/** Says why the service can't be closed, and leads to what stands in the way. */
export function showFreeServiceError(navigation: AppNavigation, { error_code, message }: Refusal) {
  switch (error_code) {
    case 'errors_free_service_need_recharge_account':
      return showChoice(message, '去支付', () => navigation.navigate('CreditAccount'));
    case 'errors_free_service_has_locked_totes':
    case 'errors_free_service_has_incomplete_totes':
    case 'errors_exists_unreturn_free_service_product':
      // The event goes out before the navigation, so its listeners are called before the totes
      // screen is asked for.
      return showChoice(message, '查看', () => {
        totesChanged();
        navigation.navigate('Totes');
      });
    case 'errors_free_service_in_cart':
      return showChoice(message, '查看', () => navigation.navigate('ShoppingCar'));
    // A null or unlisted code still shows the message, but its button gets no handler.
    default:
      return showChoice(message, '查看');
  }
}
