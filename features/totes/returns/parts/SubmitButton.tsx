import { colors } from '@/common/theme';
import { ActionButton } from '@/common/ui/buttons/ActionBar';
import type { ButtonProps } from '@/common/ui/buttons/Button';
import { Spinner } from '@/common/ui/motion/Spinner';

/** For a row, which it fills. */
export function SubmitButton({
  isBusy,
  title,
  disabled,
  ...props
}: ButtonProps & { isBusy: boolean }) {
  return (
    <ActionButton
      {...props}
      title={isBusy ? '提交中' : title}
      disabled={isBusy || disabled}
      after={isBusy && <Spinner type="circle" size={14} color={colors.white} />}
    />
  );
}
