/*
 * Draws the form for an exchange code, with numbered notes below and a confirm button at the foot.
 * It keeps no state: the caller owns the code, gets each edit through `onChangeText` and does the
 * redeeming in `comfirm`.
 */
import { StyleSheet, View } from 'react-native';
import { openUserAgreement } from '@/common/links/openUserAgreement';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import type { Sender } from '@/common/requests/Sender';
import { colors, fontSize, space } from '@/common/theme';
import { AboveKeyboard } from '@/common/ui/edges/AboveKeyboard';
import { FormFields } from '@/common/ui/edges/FormFields';
import { FormScrollView } from '@/common/ui/edges/FormScrollView';
import { PhoneLinkText } from '@/common/ui/text/PhoneLinkText';
import { Text } from '@/common/ui/text/Text';
import { TextInput } from '@/common/ui/text/TextInput';
import { FootButton } from '../FootButton';
import { fieldStyle, PLACEHOLDER_COLOR } from '../fieldStyle';

/**
 * The place in this list gives the printed number, so the order is what she reads. Each text is
 * also the row's key and must stay unique.
 */
const NOTES = [
  '输入兑换码点击确认兑换，即完成激活；',
  '请在有效期内激活使用，过期作废，不可退款；',
  '请妥善保管兑换码, 若发生盗用、遗失、泄露等问题不予调换与退款；',
  '确认兑换即视为同意《用户服务协议》内容。',
];

interface Props {
  navigation: AppNavigation;
  code: string;
  /**
   * The fields and the foot button share this one sender, so both follow the same request.
   */
  sender: Sender;
  onChangeText(text: string): void;
  comfirm(): void;
}

/**
 * Capitals and corrections are switched off in the input because they would alter a code as she
 * types it. In the notes, `styles.page` gives the text the rest of the row, so long notes wrap
 * beside their number, not under it.
 */
export function RedeemCodeInput({ navigation, code, sender, onChangeText, comfirm }: Props) {
  return (
    <AboveKeyboard style={styles.page}>
      <FormScrollView contentContainerStyle={styles.content}>
        <Text style={styles.heading}>兑换码</Text>
        <FormFields sender={sender}>
          <TextInput
            placeholder="请输入券码"
            placeholderTextColor={PLACEHOLDER_COLOR}
            autoCapitalize="none"
            autoCorrect={false}
            value={code}
            style={styles.input}
            onChangeText={onChangeText}
          />
        </FormFields>
        <Text style={styles.heading}>兑换须知</Text>
        {NOTES.map((note, place) => (
          <View key={note} style={styles.row}>
            <Text style={styles.note}>{place + 1}、</Text>
            <PhoneLinkText
              style={[styles.note, styles.page]}
              openWebPage={() => openUserAgreement(navigation)}
            >
              {note}
            </PhoneLinkText>
          </View>
        ))}
      </FormScrollView>
      <FootButton title="确认兑换" sender={sender} onPress={comfirm} />
    </AboveKeyboard>
  );
}

/**
 * `fieldStyle` is spread first, so the values after it win where both set the same one.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { padding: 20, gap: space.small },
  heading: { marginBottom: 4, fontSize: fontSize.large, fontWeight: '700', color: colors.text },
  input: {
    ...fieldStyle,
    height: 48,
    marginBottom: space.large,
    paddingHorizontal: space.medium,
    backgroundColor: colors.wash,
  },
  row: { flexDirection: 'row' },
  note: { fontSize: 13, lineHeight: 21, color: colors.textFaint },
});
