/*
 * Asks her to cancel or confirm in an alert; onConfirm hangs on the confirming button alone.
 */
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';

export const Confirmation = (props: { message: string; onConfirm(): void }) => (
  <CustomAlertView
    message={props.message}
    cancel={{ title: '取消', type: 'normal' }}
    other={[{ title: '确认', type: 'highLight', onClick: props.onConfirm }]}
  />
);
