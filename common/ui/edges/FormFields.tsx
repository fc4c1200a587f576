import { observer } from 'mobx-react';
import { useEffect } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { keyboard } from '@/platform/device/keyboard';
import { rootStores } from '@/stores';

interface Props extends ViewProps {
  /** The one that sends what she has filled in. */
  sender: { isBusy: boolean };
}

/** A form's fields. They are locked while they are being sent, as a change wouldn't go along. */
export const FormFields = observer(({ sender, style, ...props }: Props) => {
  const { isBusy } = sender;
  useEffect(() => {
    if (!isBusy) return;
    // She may have been writing, or have tapped on a field whose wheels have yet to come.
    keyboard.dismiss();
    rootStores.panelStore.hidePicker();
  }, [isBusy]);

  return (
    <View
      {...props}
      collapsable={false}
      aria-hidden={isBusy}
      style={[style, isBusy && styles.locked]}
    />
  );
});

const styles = StyleSheet.create({ locked: { pointerEvents: 'none' } });
