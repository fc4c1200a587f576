/*
 * Shows a dialog with one field for the code, a button that sends it and two ways to leave without
 * one. The typed code goes through `bindSalesCode`, which calls back on success, refusal or
 * failure: success closes the dialog, while the other two leave it open for another try. Whoever
 * opened it hears the outcome through `onFinished`, but only while this dialog is still the one on
 * show. The attempt and its success, failure or skip are reported to analytics.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import { AnalyticsTracker } from '../analytics/AnalyticsTracker';
import type { AppNavigation } from '../navigation/AppNavigation';
import { useSender } from '../requests/useSender';
import { colors, fontSize, radius } from '../theme';
import { Button } from '../ui/buttons/Button';
import { Touchable } from '../ui/buttons/Touchable';
import { AboveKeyboard } from '../ui/edges/AboveKeyboard';
import { Backdrop } from '../ui/layers/Backdrop';
import { useCloseModal } from '../ui/layers/useCloseModal';
import { Icon } from '../ui/pictures/Icon';
import { Text } from '../ui/text/Text';
import { bindSalesCode } from './bindSalesCode';
import { SalesCodeInput } from './SalesCodeInput';

interface Props {
  /**
   * Gets true once the code is bound, and false when she skips or closes.
   */
  onFinished?: Maybe<(bound: boolean) => void>;
  navigation: AppNavigation;
}

const report = (id: string) => AnalyticsTracker.onEvent({ id });

/** Asks a new customer for the sales code of whoever brought her. */
export function FillSaleCodeModal({ onFinished, navigation }: Props) {
  const { modalStore } = rootStores;
  const sender = useSender();
  const closeModal = useCloseModal();
  // Taken once, at the first render, and kept, so that `isShown` can tell whether the modal store
  // has moved on to something else.
  const [ownKey] = useState(modalStore.contentKey);
  // Holds the cleaned code, not the raw typing, as `SalesCodeInput` hands over only that. "WQ 26"
  // counts as four characters here, so the button stays disabled until six real ones are in.
  const [text, setText] = useState('');
  const [hint, setHint] = useState('');
  const isShown = () => modalStore.contentKey === ownKey;

  const _onSubmitSalesCode = () => {
    // One request at a time: a second press while the first is out would send the code again.
    if (sender.isBusy) return;
    report('bind_sales_code');
    bindSalesCode(sender, text, {
      navigation,
      onBound() {
        report('bind_sales_code_success');
        // The answer may come after the dialog has gone, and the opener must not carry on from a
        // prompt that is no longer there. The success is reported either way, as the code is
        // bound.
        if (isShown()) onFinished?.(true);
        closeModal();
      },
      onRefusal: setHint,
      // The button works again, and her code is still there.
      onFailure: () => report('bind_sales_code_failure'),
    });
  };

  const _onClose = () => {
    // A late tap, when other content has taken the dialog's place, must neither count as a skip
    // nor close that content.
    if (!isShown()) return;
    onFinished?.(false);
    report('bind_sales_code_skip');
    closeModal();
  };

  return (
    <Backdrop opacity={0.75}>
      <AboveKeyboard style={styles.room}>
        <View role="dialog" aria-label="输入推荐码" style={styles.card}>
          <Text style={styles.title}>输入推荐码(选填)</Text>
          <Text style={styles.hint}>{hint}</Text>
          <SalesCodeInput
            autoFocus
            clearButtonMode="never"
            inputStyle={styles.input}
            onChange={setText}
          />
          <Button
            title="验证推荐码"
            disabled={text.length !== SalesCodeInput.maxLength}
            sender={sender}
            style={styles.button}
            onPress={_onSubmitSalesCode}
          />
          <Touchable style={styles.skip} onPress={_onClose}>
            <Text style={styles.skipText}>跳过此步</Text>
            <Icon name="arrow-forward" size={14} color={colors.textFaint} />
          </Touchable>
          <Touchable aria-label="关闭" style={styles.close} onPress={_onClose}>
            <Icon name="close" size={30} color="#ccc" />
          </Touchable>
        </View>
      </AboveKeyboard>
    </Backdrop>
  );
}

/**
 * Shared by the hint, the field and the button so that their edges line up; in the card of 282 it
 * leaves 25 on either side.
 */
const FIELD_WIDTH = 232;

/**
 * The hint's `minHeight` equals its line height, so an empty hint already takes up one line and
 * the card doesn't jump when a refusal appears.
 */
const styles = StyleSheet.create({
  room: { flex: 1, justifyContent: 'center' },
  card: {
    width: 282,
    paddingTop: 40,
    paddingBottom: 10,
    alignItems: 'center',
    borderRadius: radius.large,
    backgroundColor: colors.white,
  },
  title: { fontSize: fontSize.title, fontWeight: '600', color: colors.text },
  hint: {
    width: FIELD_WIDTH,
    minHeight: 18,
    marginVertical: 8,
    fontSize: fontSize.small,
    lineHeight: 18,
    color: colors.accent,
    textAlign: 'center',
  },
  input: { width: FIELD_WIDTH, fontSize: fontSize.large, textAlign: 'center' },
  button: { width: FIELD_WIDTH, marginTop: 20 },
  skip: { height: 44, marginTop: 4, flexDirection: 'row', alignItems: 'center' },
  skipText: { fontSize: 13, color: colors.textFaint },
  close: { position: 'absolute', top: 0, right: 0, padding: 7 },
});
