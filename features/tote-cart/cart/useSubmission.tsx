/*
 * Turns a press on the order button into a fresh request for the cart, then shows the step that
 * the cart leads to. The sender runs the request and hands the cart to submit, which asks
 * getFirstStep for a step and passes it to take. Reminders continue from their buttons through
 * getValidationStep, reading the cart from toteCartStore at that moment. An error dialog leads on
 * to resolveFirstError, which reads the store again too.
 */
import { SERVICE_TYPES } from '@/api';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { useSender } from '@/common/requests/useSender';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { payments } from '@/features/payments/kit/payments';
import { rootStores } from '@/stores';
import type { ToteCart } from '@/stores/orders/ToteCartStore';
import { askToteCart, inTurn } from '../kit/changeCart';
import { FreeServiceTrialPopup } from '../kit/FreeServiceTrialPopup';
import { getError, translationErrorCode } from '../order/orderErrors';
import { showErrorDialog } from '../order/showErrorDialog';
import { TOTE_ORDER } from '../order/toteOrderFlow';
import { goFreeService, reportFreeServiceEntry } from './freeServiceEntries';
import { RemindOpenFreeServicePopup } from './RemindOpenFreeServicePopup';
import { getFirstStep, getValidationStep, type Step } from './submissionRoad';

/**
 * Compared in two places: to report that the dialog appears, and to report that she follows it.
 */
const PICKUP_FIRST = 'error_scheduled_pickup';

/** The action of "下单衣箱", which judges the cart as the service has it now. */
export function useSubmission(navigation: AppNavigation & { isFocused(): boolean }) {
  const sender = useSender();

  function submit(cart: ToteCart) {
    // The answer can arrive after she has moved to another screen, and then it is dropped.
    if (!sender.isOpen || !navigation.isFocused()) return;
    // The service may have emptied it for the order that she has just left.
    const isOrdering = payments.about(TOTE_ORDER).some(({ state }) => state !== 'free');
    // While an order is under way, a failing cart gets a toast in place of its errors. A cart that
    // passes still goes on.
    if (isOrdering && !cart.validate_result_v1?.success) {
      return rootStores.appStore.showToast('正在下单，请稍候');
    }
    const plan = rootStores.currentCustomerStore.subscription?.subscription_type;
    take(getFirstStep(cart, plan?.free_service_type), navigation);
  }
  // A missing cart and a rejected request both end in fail, the first with an empty message.
  // Running inside inTurn, the request takes its place among the other cart changes.
  const request = (answer: (cart: ToteCart) => void, fail: (message: string) => void) =>
    inTurn(() => askToteCart().then((cart) => (cart ? answer(cart) : fail('')), fail));

  return { sender, submit: () => sender.send(request, { onAnswer: submit }) };
}

function take(step: Step, navigation: AppNavigation): void {
  const { modalStore, toteCartStore } = rootStores;
  // Enters the road after the reminders, so the one she has just let pass does not come up again.
  // The cart is read when the button is pressed, not when the dialog opens.
  const validate = () => take(getValidationStep(toteCartStore.toteCart), navigation);

  switch (step.to) {
    case 'stylistReminder':
      modalStore.show(
        <CustomAlertView
          title="「搭配师选衣服务」提醒"
          message={step.message}
          cancel={{ title: '继续下单', type: 'normal', onClick: validate }}
          other={[{ title: '再等等', type: 'highLight' }]}
        />,
      );
      break;
    // The buttons are the reverse of the stylist reminder: here cancel stops and the other button
    // goes on.
    case 'tooFastReminder':
      modalStore.show(
        <CustomAlertView
          message={step.message}
          cancel={{ title: '取消', type: 'normal' }}
          other={[{ title: '确认', type: 'highLight', onClick: validate }]}
        />,
      );
      break;
    case 'openServicePopup':
      reportFreeServiceEntry('购物车下单对话框入口出现');
      modalStore.show(
        <RemindOpenFreeServicePopup
          picture={step.picture}
          goToteLock={validate}
          goFreeService={() => goFreeService(navigation, 'popup')}
        />,
      );
      break;
    // Closing this popup counts as going on with the order.
    case 'trialPopup':
      modalStore.show(
        <FreeServiceTrialPopup
          navigation={navigation}
          data={{ image_url: step.picture }}
          onClose={validate}
        />,
      );
      break;
    // The step behind the notice was worked out together with it, so going on takes that step
    // without judging the cart again.
    case 'firstToteNotice':
      modalStore.show(
        <CustomAlertView
          title="首次下单提示"
          message="下单前可更换自己喜欢的商品,下单后库存将为你锁定无法再次更换"
          cancel={{ title: '再看看', type: 'highLight' }}
          other={[
            { title: '继续下单', type: 'highLight', onClick: () => take(step.next, navigation) },
          ]}
        />,
      );
      break;
    case 'errorDialog':
      if (step.error.error_code === PICKUP_FIRST) {
        reportFreeServiceEntry('购物车下单提示先预约归还可开raz入口出现');
      }
      showErrorDialog(step.error, () => resolveFirstError(navigation));
      break;
    case 'toast':
      rootStores.appStore.showToastWithOpacity(step.message ?? '');
      break;
    case 'migration':
      navigation.navigate('WebPage', { uri: SERVICE_TYPES.common.WEBPAGE_MIGRATION });
      break;
    case 'nowhere':
      break;
    // ToteLock, ToteLockSlot and IdentityAuthentication arrive here, and their step names double
    // as route names. A new step that is not a route needs a case of its own.
    default:
      navigation.navigate(step.to);
  }
}

/** Reads the cart anew: it may have been replaced while the dialog stood. */
function resolveFirstError(navigation: AppNavigation) {
  const errors = rootStores.toteCartStore.toteCart?.validate_result_v1?.errors;
  // If the new cart has no alert left, the code is undefined. She is taken somewhere only when the
  // code has a route.
  const code = getError(errors).alertError[0]?.error_code;
  if (code === PICKUP_FIRST) {
    AnalyticsTracker.onEvent({
      id: 'freeservice_shoppingcart_reservation',
      label: '新衣箱页预约归还弹窗点击去开通raz',
    });
  }
  const { route } = translationErrorCode(code);
  if (route) navigation.navigate(route);
}
