import { SERVICE_TYPES } from '@/api';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { toastFirstError } from '@/common/requests/toastFirstError';
import { useSender } from '@/common/requests/useSender';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { rootStores } from '@/stores';
import { FreeServiceTrialPopup } from '../kit/FreeServiceTrialPopup';
import { getError, translationErrorCode } from '../order/orderErrors';
import { showErrorDialog } from '../order/showErrorDialog';
import { goFreeService, reportFreeServiceEntry } from './freeServiceEntries';
import { RemindOpenFreeServicePopup } from './RemindOpenFreeServicePopup';
import { getFirstStep, getValidationStep, type Step } from './submissionRoad';

const PICKUP_FIRST = 'error_scheduled_pickup';

/** The action of "下单衣箱". When the cart can't be had afresh, nothing shows and she may press again. */
export function useSubmission(navigation: AppNavigation & { isFocused(): boolean }) {
  const { currentCustomerStore, toteCartStore } = rootStores;
  const sender = useSender();

  return () =>
    sender.query(
      SERVICE_TYPES.toteCart.QUERY_ME_TOTECART,
      {},
      {
        onAnswer({ me }) {
          toteCartStore.updateToteCart(me?.tote_cart);
          if (!me?.tote_cart || !sender.isOpen || !navigation.isFocused()) return;
          const plan = currentCustomerStore.subscription?.subscription_type;
          take(getFirstStep(me.tote_cart, plan?.free_service_type), navigation);
        },
      },
    );
}

function take(step: Step, navigation: AppNavigation): void {
  const { modalStore, toteCartStore } = rootStores;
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
    case 'trialPopup':
      modalStore.show(
        <FreeServiceTrialPopup
          navigation={navigation}
          data={{ image_url: step.picture }}
          onClose={validate}
        />,
      );
      break;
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
      toastFirstError([step]);
      break;
    case 'migration':
      navigation.navigate('WebPage', { uri: SERVICE_TYPES.common.WEBPAGE_MIGRATION });
      break;
    case 'nowhere':
      break;
    default:
      navigation.navigate(step.to);
  }
}

/** Reads the cart anew: it may have been replaced while the dialog stood. */
function resolveFirstError(navigation: AppNavigation) {
  const errors = rootStores.toteCartStore.toteCart?.validate_result_v1?.errors;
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
