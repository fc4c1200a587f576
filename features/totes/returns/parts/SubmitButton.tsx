import { ActionButton } from '@/common/ui/buttons/ActionBar';
import type { ButtonProps } from '@/common/ui/buttons/Button';

/** For a row, which it fills. */
export const SubmitButton = ({ title, ...props }: ButtonProps & { isBusy: boolean }) => (
  <ActionButton {...props} title={props.isBusy ? '提交中' : title} />
);
