import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { SalesCodeInput } from '@/common/salesCode/SalesCodeInput';
import type { ButtonProps } from '@/common/ui/buttons/Button';
import { AboveKeyboard } from '@/common/ui/edges/AboveKeyboard';
import { FormScrollView } from '@/common/ui/edges/FormScrollView';
import { scaleSize } from '@/common/ui/scaleSize';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { SubmitBar } from '../parts/SubmitBar';

type Props = PropsWithChildren<{
  /** What the field holds. */
  code: string;
  button: PropsWithChildren<ButtonProps>;
}>;

/** A screen around the field for a sales code. Its button waits for all six characters. */
export function CodeForm({ code, button, children }: Props) {
  return (
    <TitledScreen title="推荐码">
      <AboveKeyboard style={styles.room}>
        <FormScrollView keyboardDismissMode="on-drag" contentContainerStyle={styles.form}>
          {children}
        </FormScrollView>
        <SubmitBar {...button} disabled={code.length !== SalesCodeInput.maxLength} />
      </AboveKeyboard>
    </TitledScreen>
  );
}

const styles = StyleSheet.create({
  room: { flex: 1 },
  form: { paddingVertical: 32, paddingHorizontal: scaleSize(40) },
});
