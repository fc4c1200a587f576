import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { rootStores } from '@/stores';
import { type OrderError, translationErrorCode } from './orderErrors';

/** The dialog for an error that stops the order. */
export function showErrorDialog({ error_code, message }: OrderError, onMainButton: () => void) {
  const { title, buttonTitle, cancelButtonTitle } = translationErrorCode(error_code);
  rootStores.modalStore.show(
    <CustomAlertView
      title={title}
      message={message}
      cancel={cancelButtonTitle ? { title: cancelButtonTitle, type: 'normal' } : null}
      other={buttonTitle ? [{ title: buttonTitle, type: 'highLight', onClick: onMainButton }] : []}
    />,
  );
}
