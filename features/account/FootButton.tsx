import { ActionBar, ActionButton } from '@/common/ui/buttons/ActionBar';
import type { ButtonProps } from '@/common/ui/buttons/Button';

/** The one button of a screen, in a bar under what scrolls. */
export const FootButton = (props: ButtonProps) => (
  <ActionBar>
    <ActionButton {...props} />
  </ActionBar>
);
