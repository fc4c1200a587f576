/*
 * Builds the tab's alerts and shows them through the modal store. The button makers give the plain
 * and the highlighted look, and the notice and the choice put them together.
 */
import { CustomAlertView, type CustomAlertViewProps } from '@/common/ui/layers/CustomAlertView';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';

export function showAlert(props: CustomAlertViewProps): undefined {
  rootStores.modalStore.show(<CustomAlertView {...props} />);
}

/**
 * The const keeps type a literal instead of a wider string. Without onClick the button carries no
 * step of its own.
 */
export const plainButton = (title: string, onClick?: () => void) =>
  ({ title, type: 'normal', onClick }) as const;

export const mainButton = (title: string, onClick?: () => void) =>
  ({ title, type: 'highLight', onClick }) as const;

export const showNotice = (message: Maybe<string>, onRead?: () => void) =>
  showAlert({ message, cancel: mainButton('好的', onRead) });

/** She takes the step that the button names, or cancels. */
export const showChoice = (message: Maybe<string>, step: string, onStep?: () => void) =>
  showAlert({ message, cancel: plainButton('取消'), other: [mainButton(step, onStep)] });
