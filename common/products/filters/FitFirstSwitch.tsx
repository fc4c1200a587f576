/*
 * Adds the fit-first label to a ToggleSwitch; the caller keeps the state.
 */
import { ToggleSwitch, type ToggleSwitchProps } from '../../ui/buttons/ToggleSwitch';

export function FitFirstSwitch(props: Pick<ToggleSwitchProps, 'isOn' | 'onToggle' | 'style'>) {
  return <ToggleSwitch label="合身优先" {...props} />;
}
