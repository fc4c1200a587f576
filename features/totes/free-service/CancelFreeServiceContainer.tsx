/*
 * Asks why the service is to be closed and sends the answer with the request that closes it. The
 * choice is state, because it changes what is drawn; the free comment is a ref, read when the
 * field is drawn and when the form is confirmed. `confirm` insists on a choice and sends it
 * through the `sender` that the form fields and the button share. Success leads to the closing
 * screen and a refusal to the error display, both just while the sender is still open.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useSender } from '@/common/requests/useSender';
import { colors, fontSize, space } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { FormFields } from '@/common/ui/edges/FormFields';
import { KeyboardLiftScrollArea } from '@/common/ui/edges/KeyboardLiftScrollArea';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { CountedTextInput } from '@/common/ui/text/CountedTextInput';
import { Text } from '@/common/ui/text/Text';
import { freeServiceChanged } from '@/features/payments/kit/accountQueries';
import { rootStores } from '@/stores';
import { CONTRACT_TYPE, isFreeServiceOpen } from './parts/freeServiceTypes';
import { showFreeServiceError } from './parts/showFreeServiceError';

/**
 * Serves as label, as the value that brings up the comment field, and as the reason sent when that
 * field is empty. One constant keeps the three equal.
 */
const OTHER = '其他';
/**
 * Each text is at once the label, the React key, the value of the choice and the reason sent. They
 * must differ from one another, and rewording one changes what the server receives.
 */
const REASONS = [
  '已有服务都很满意，不需要多选',
  '多选衣服很困难',
  '归还太麻烦',
  '暂时不想用米沃衣箱',
  OTHER,
];

export default function CancelFreeServiceContainer({
  navigation,
  route,
}: ScreenProps<'CancelFreeService'>) {
  const sender = useSender();
  const [selected, setSelected] = useState<string>();
  const comment = useRef('');

  function confirm() {
    if (!selected) return rootStores.appStore.showToast('请先回答本题', 'error');
    // With OTHER chosen and 'too big' typed, 'too big' is sent; with nothing typed, OTHER itself.
    // A comment typed before switching to another reason is ignored.
    const reason = (selected === OTHER && comment.current) || selected;
    sender.mutate(
      SERVICE_TYPES.freeService.CANCEL_FREE_SERVICE,
      { cancelFreeServiceInput: { reason } },
      {
        // Done means that the service is no longer open, so the result of the check is turned
        // round.
        isDone: async () => !(await isFreeServiceOpen()),
        // The account has changed whether or not this screen is still there, so
        // `freeServiceChanged` is called in both cases. Just the navigation depends on the sender
        // being open.
        onDone() {
          freeServiceChanged();
          if (sender.isOpen) navigation.navigate('RefundingFreeService');
        },
        onRefusal(message, { CancelFreeService: answer }) {
          // Of several errors the first one's code counts. Without any it is null, and the message
          // goes on alone.
          const error_code = answer?.errors?.[0]?.error_code ?? null;
          if (sender.isOpen) showFreeServiceError(navigation, { error_code, message });
        },
      },
    );
  }

  // A route without a type gets the button text that speaks of returning the deposit; just
  // CONTRACT_TYPE gets the short one.
  return (
    <TitledScreen title="raz">
      <KeyboardLiftScrollArea roomBelowField={40} contentContainerStyle={styles.content}>
        <Text style={styles.question}>为什么要关闭raz呢？</Text>
        <FormFields sender={sender} style={styles.reasons}>
          {REASONS.map((reason) => (
            <Touchable
              key={reason}
              role="radio"
              aria-checked={reason === selected}
              style={[styles.pill, reason === selected && styles.selectedPill]}
              onPress={() => setSelected(reason)}
            >
              <Text style={[styles.reason, reason === selected && styles.selectedReason]}>
                {reason}
              </Text>
            </Touchable>
          ))}
          {selected === OTHER && (
            <CountedTextInput
              maxLength={150}
              placeholder="告诉我们关闭raz的原因，我们会做得更好"
              defaultValue={comment.current}
              onChangeText={(text) => {
                // Writing to the ref does not redraw the screen. Choosing another reason unmounts
                // the field, and `defaultValue` brings the text back when OTHER is chosen again.
                comment.current = text;
              }}
            />
          )}
        </FormFields>
        <Button
          title={route.params?.type === CONTRACT_TYPE ? '确认关闭' : '确认关闭，并退还我的raz押金'}
          isOutlined
          sender={sender}
          style={styles.confirm}
          onPress={confirm}
        />
        <Button title="取消" isBold onPress={navigation.goBack} />
      </KeyboardLiftScrollArea>
    </TitledScreen>
  );
}

/**
 * An unselected pill has a border too, in its background colour, so selecting it changes colours
 * without moving anything.
 */
const styles = StyleSheet.create({
  content: { gap: 12, padding: space.large },
  question: {
    marginVertical: 12,
    fontSize: fontSize.title,
    fontWeight: '700',
    textAlign: 'center',
    color: colors.text,
  },
  reasons: { gap: 12 },
  pill: {
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 22,
    borderColor: colors.wash,
    backgroundColor: colors.wash,
  },
  selectedPill: { borderColor: colors.accent, backgroundColor: colors.tint },
  reason: { fontSize: fontSize.body, color: colors.textSoft },
  selectedReason: { color: colors.accent },
  confirm: { marginTop: space.large },
});
