import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { chinaNow, readDate } from '@/platform/clocks';
import { rootStores } from '@/stores';
import type { CurrentTote } from '@/stores/orders/TotesStore';
import type { Maybe } from '@/stores/records';
import { getReturnRoute } from '../../kit/getReturnRoute';
import { mainButton, showAlert } from '../../parts/alerts';
import { chooseReturnHint } from './chooseReturnHint';
import { showReturnHint } from './showReturnHint';

export interface ReturnContext {
  navigation: AppNavigation;
  currentTotes: readonly CurrentTote[];
  /** The address of the page that asks why she doesn't renew. It is given out only once. */
  takeRenewalQuiz(): Maybe<string>;
}

/** Opens the first step of the return, once she has been through the dialogs. */
export function _handleToteReturn(navigation: AppNavigation, tote: CurrentTote) {
  navigation.navigate(getReturnRoute(tote), { toteId: tote.id });
  AnalyticsTracker.onEvent({ id: 'enter_returnTote' });
}

/** She wants to send this tote back. */
export function enterReturn(tote: CurrentTote, context: ReturnContext) {
  const { navigation, currentTotes, takeRenewalQuiz } = context;

  const earliest = readDate(tote.scheduled_at);
  if (earliest?.isAfter(chinaNow())) {
    return showAlert({
      message: `衣箱签收还未超过48小时\n${earliest.format('M月D日HH点m分')}后即可预约归还`,
      cancel: mainButton('取消'),
    });
  }

  const goOn = (chosen = tote) => _handleToteReturn(navigation, chosen);
  function declineRenewal() {
    const uri = takeRenewalQuiz();
    if (uri) navigation.navigate('WebPage', { uri, hideShareButton: true, onFinishedQuiz: goOn });
    else goOn();
  }

  const hint = chooseReturnHint(rootStores.currentCustomerStore, currentTotes, tote);
  if (hint) showReturnHint(hint, { navigation, goOn, declineRenewal });
  else goOn();
}
