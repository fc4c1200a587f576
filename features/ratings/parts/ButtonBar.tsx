import { ActionBar, ActionButton } from '@/common/ui/ActionBar';
import type { ButtonProps } from '@/common/ui/Button';

/** The one button under a form. */
export function ButtonBar(props: ButtonProps) {
  return (
    <ActionBar>
      <ActionButton {...props} />
    </ActionBar>
  );
}
