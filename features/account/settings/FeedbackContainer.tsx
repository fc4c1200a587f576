/*
 * Takes a short piece of feedback and an optional telephone number and posts them with the
 * customer's id. Both fields live in local state. commitFeedback checks them, sends the body
 * through the screen's sender and, on an answer, marks the form as sent and shows a notice whose
 * closing leads back.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { POST, type RestFailure } from '@/api/rest';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useSender } from '@/common/requests/useSender';
import { colors, fontSize, radius, space } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { AboveKeyboard } from '@/common/ui/edges/AboveKeyboard';
import { FormFields } from '@/common/ui/edges/FormFields';
import { FormScrollView } from '@/common/ui/edges/FormScrollView';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { cleanNumber } from '@/common/ui/text/numberFields';
import { Text } from '@/common/ui/text/Text';
import { TextInput } from '@/common/ui/text/TextInput';
import { isValidCustomerTelephone } from '@/common/validators';
import { keyboard } from '@/platform/device/keyboard';
import { rootStores } from '@/stores';
import { fieldStyle, PLACEHOLDER_COLOR } from '../fieldStyle';
import { PageHeading } from '../PageHeading';
import { showNotice } from '../showNotice';

/**
 * Used both as the field's maxLength and in the hint below the text, so the limit she reads is the
 * limit that holds.
 */
const LONGEST_TEXT = 100;

function FeedbackContainer({ navigation }: ScreenProps<'Feedback'>) {
  const { currentCustomerStore: customer } = rootStores;
  const sender = useSender();
  const [text, setText] = useState('');
  // The initialiser runs on the first render alone, so a later change of the number in the store
  // doesn't overwrite what she has typed. A missing number becomes an empty string before it is
  // cleaned.
  const [telephone, setTelephone] = useState(() =>
    cleanNumber('telephone', customer.telephone ?? ''),
  );
  // Nothing sets it back to false, so one answered sending is the last from this visit to the
  // screen.
  const [isSent, setIsSent] = useState(false);
  // isBusy covers the sending itself. isSent keeps the button disabled afterwards, while the
  // notice is still up, so the same feedback can't be posted twice.
  const inCommitting = sender.isBusy || isSent;

  const commitFeedback = () => {
    // An empty text stops here without a notice and leaves the keyboard open.
    if (!text) return;
    keyboard.dismiss();
    // The number is optional: an empty one skips the check and is posted as an empty string. One
    // that is filled in has to be valid, or nothing is sent.
    if (telephone && !isValidCustomerTelephone(telephone)) {
      return showNotice('请输入正确的手机号码');
    }
    const body = { text, customer_id: customer.id, telephone };
    // After a failure her text still stands, and the button works again.
    sender.send<unknown, RestFailure>(
      (answer, fail) => POST(SERVICE_TYPES.common.FETCH_FEEDBACK, body, answer, fail),
      {
        onAnswer() {
          setIsSent(true);
          // Closing the notice calls goBack, so it is shown only while the sender is open;
          // otherwise goBack could close some other screen. The sent mark is set in either case.
          if (sender.isOpen) showNotice('反馈成功', navigation.goBack);
        },
      },
    );
  };

  return (
    <TitledScreen hasBottomLine={false}>
      <AboveKeyboard style={styles.page}>
        <FormScrollView roomBelowField={100}>
          <PageHeading title="意见反馈" />
          <View style={styles.form}>
            <FormFields sender={sender} style={styles.fields}>
              <View style={styles.box}>
                <TextInput
                  autoFocus
                  multiline
                  maxLength={LONGEST_TEXT}
                  placeholder="请留下你宝贵的意见，有助于我们不断改进"
                  placeholderTextColor={PLACEHOLDER_COLOR}
                  textAlignVertical="top"
                  value={text}
                  style={styles.text}
                  onChangeText={setText}
                />
                <Text style={styles.limit}>限{LONGEST_TEXT}字</Text>
              </View>
              <TextInput
                number="telephone"
                placeholder="留下你的手机号 (选填)"
                placeholderTextColor={PLACEHOLDER_COLOR}
                value={telephone}
                style={[fieldStyle, styles.box, styles.telephone]}
                onChangeText={setTelephone}
              />
            </FormFields>
            <Button
              title={inCommitting ? '反馈中...' : '提交反馈'}
              disabled={inCommitting}
              onPress={commitFeedback}
            />
          </View>
        </FormScrollView>
      </AboveKeyboard>
    </TitledScreen>
  );
}

export default observer(FeedbackContainer);

/**
 * The text field is five lines of 21 high, 105 in all, so its height and lineHeight have to change
 * together. They stand after the spread of fieldStyle in order to win over its values.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  form: { paddingHorizontal: 20, paddingVertical: space.small, gap: 12 },
  fields: { gap: 12 },
  box: { padding: 12, borderRadius: radius.small, backgroundColor: colors.wash },
  text: { ...fieldStyle, height: 5 * 21, lineHeight: 21 },
  limit: { alignSelf: 'flex-end', fontSize: fontSize.small, color: PLACEHOLDER_COLOR },
  telephone: { height: 48, marginBottom: space.medium },
});
