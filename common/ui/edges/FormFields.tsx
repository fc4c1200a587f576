import { observer } from 'mobx-react';
import { useEffect } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { keyboard } from '@/platform/device/keyboard';
import { rootStores } from '@/stores';

interface Props extends ViewProps {
  /** The one that sends what she has filled in. */
  sender: { isBusy: boolean };
}

/** The types lack `inert`, without which a browser's Tab key still leads into them. */
const OUT_OF_REACH = { 'aria-hidden': true, inert: true };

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
      {...(isBusy && OUT_OF_REACH)}
      collapsable={false}
      style={[style, isBusy && styles.locked]}
    />
  );
});

const styles = StyleSheet.create({ locked: { pointerEvents: 'none' } });
