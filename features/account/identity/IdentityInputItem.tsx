/*
 * Draws one labelled input row of the identity form. The row keeps no text of its own: inputText
 * comes in, each edit goes out through onPress together with the row's type, and the parent must
 * pass the new text back for it to show. The type also picks the placeholder and number kind from
 * FIELDS.
 */
import type { ComponentProps, PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';
import { TextInput } from '@/common/ui/text/TextInput';
import { fieldStyle, PLACEHOLDER_COLOR } from '../fieldStyle';
import type { IdentityForm } from './findIdentityMistake';

type FieldType = keyof IdentityForm;

/**
 * The Record type demands an entry for each key of IdentityForm, so a new form field fails to
 * compile until it is described here. The name has no number kind because it is free text.
 */
const FIELDS: Record<FieldType, ComponentProps<typeof TextInput>> = {
  name: { placeholder: '请输入真实姓名' },
  number: { placeholder: '请输入身份证号码', number: 'identity' },
  telephone: { placeholder: '请输入与身份信息匹配的号码', number: 'telephone' },
  verificationCode: { placeholder: '请输入验证码', number: 'smsCode' },
};

type Props = PropsWithChildren<{
  type: FieldType;
  /** The label. */
  text: string;
  inputText: string;
  /** Hears of every change. */
  onPress(type: FieldType, text: string): void;
}>;

/** One row of the form. Its children follow the field. */
export function IdentityInputItem({ type, text, inputText, onPress, children }: Props) {
  // FIELDS is spread first, so the props written after it win if both set the same one.
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{text}</Text>
      <TextInput
        {...FIELDS[type]}
        aria-label={text}
        value={inputText}
        autoCorrect={false}
        clearButtonMode="while-editing"
        placeholderTextColor={PLACEHOLDER_COLOR}
        style={styles.input}
        onChangeText={(typed) => onPress(type, typed)}
      />
      {children}
    </View>
  );
}

/**
 * With flex 1 and minWidth 0 the input takes the width left by the label and children, and can
 * shrink instead of pushing the children out of the row.
 */
const styles = StyleSheet.create({
  row: {
    height: 55,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderColor: colors.line,
  },
  label: { width: 92, fontSize: fontSize.body, color: colors.text },
  input: { ...fieldStyle, flex: 1, minWidth: 0, alignSelf: 'stretch' },
});
