import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { rootStores } from '@/stores';
import { type OrderError, translationErrorCode } from './orderErrors';

/** She has put together a first tote before her first plan. */
const NEVER_JOINED = { title: '还未开通会员', buttonTitle: '去开通' };

function getWording(code: OrderError['error_code']) {
  const isNew =
    code === 'error_subscription_inactive' && !rootStores.currentCustomerStore.isSubscriber;
  return { ...translationErrorCode(code), ...(isNew && NEVER_JOINED) };
}

/** The dialog for an error that stops the order. */
export function showErrorDialog({ error_code, message }: OrderError, onMainButton: () => void) {
  const { title, buttonTitle, cancelButtonTitle } = getWording(error_code);
  rootStores.modalStore.show(
    <CustomAlertView
      title={title}
      message={message}
      cancel={cancelButtonTitle ? { title: cancelButtonTitle, type: 'normal' } : null}
      other={buttonTitle ? [{ title: buttonTitle, type: 'highLight', onClick: onMainButton }] : []}
    />,
  );
}
