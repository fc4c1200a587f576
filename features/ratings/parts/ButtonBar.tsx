import { ActionBar, ActionButton } from '@/common/ui/buttons/ActionBar';
import type { ButtonProps } from '@/common/ui/buttons/Button';

/** The one button under a form. */
export function ButtonBar(props: ButtonProps) {
  return (
    <ActionBar>
      <ActionButton {...props} />
    </ActionBar>
  );
}
