/*
 * Builds the fields of a profile form on one common frame, which adds the title and tells
 * `RequiredField` whether the answer is missing. A general field opens the wheel, the birthday
 * field is that one with its wheel filled in, and the nickname is typed. The values belong to the
 * parent, and each field works out for itself what counts as empty.
 */
import { observer } from 'mobx-react';
import { type PropsWithChildren, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { RequiredField } from '@/common/ui/edges/RequiredField';
import { Text } from '@/common/ui/text/Text';
import { TextInput } from '@/common/ui/text/TextInput';
import { CREATEDATEDATA } from '@/stores/style/CREATEDATEDATA';
import { BirthdayTip } from './birthday/BirthdayTip';
import { DEFAULT_BIRTHDAY_LABELS } from './birthday/birthdayLabels';
import { useBirthday } from './birthday/useBirthday';
import {
  FIELD_HEIGHT,
  PickerSelector,
  type PickerSelectorProps,
  PLACEHOLDER_COLOR,
} from './PickerSelector';

type TitleProps = { title?: string | null; tip?: ReactNode };
type FrameProps = PropsWithChildren<TitleProps & { isEmpty: boolean }>;

/**
 * The tip stands in the title's row, so it is not drawn without a title.
 */
function FieldFrame({ isEmpty, title, tip, children }: FrameProps) {
  return (
    <RequiredField isEmpty={isEmpty}>
      {!!title && (
        <View style={styles.titleRow}>
          <Text style={styles.title}>{title}</Text>
          {tip}
        </View>
      )}
      {children}
    </RequiredField>
  );
}

/** A detail of her profile that she chooses on the wheel. */
export function ProfilePickerField({ title, tip, ...selector }: TitleProps & PickerSelectorProps) {
  // Both a missing value and one of length zero count as empty. What is left after `title` and
  // `tip` goes on to the selector.
  return (
    <FieldFrame isEmpty={!selector.value?.length} title={title} tip={tip}>
      <PickerSelector {...selector} />
    </FieldFrame>
  );
}

/**
 * The caller can set only these three. The rest of the wheel is fixed below.
 */
type BirthdayProps = Pick<PickerSelectorProps, 'value' | 'placeholder' | 'onConfirm'>;

export const BirthdayField = observer(function BirthdayField(props: BirthdayProps) {
  // Loading only hides the caret, and she can still open the wheel. A lock disables the field.
  const { isLoading, isLocked } = useBirthday();
  // Kept in state so that the list stays the same from one render to the next. A function given to
  // `useState` is called for the first render only.
  const [days] = useState(CREATEDATEDATA);
  return (
    <ProfilePickerField
      {...props}
      title="你的生日"
      tip={<BirthdayTip />}
      pickerType="birthday"
      pickerTitleText="选择生日"
      pickerData={days}
      selectedValue={DEFAULT_BIRTHDAY_LABELS}
      hidesCaret={isLoading}
      disable={isLocked}
    />
  );
});

interface NicknameProps {
  value: string;
  maxLength?: number;
  onChangeText(nickname: string): void;
}

export function NicknameField(props: NicknameProps) {
  // A name of nothing but spaces counts as empty, yet the text is passed on untrimmed. The fixed
  // props come after the spread, so they win over it.
  return (
    <FieldFrame isEmpty={!props.value.trim()} title="如何称呼你">
      <TextInput
        {...props}
        placeholder="请输入你的昵称"
        placeholderTextColor={PLACEHOLDER_COLOR}
        returnKeyType="done"
        style={styles.input}
      />
    </FieldFrame>
  );
}

/**
 * The input has no padding of its own and the same line under it as the wheel fields.
 */
const styles = StyleSheet.create({
  titleRow: { height: 20, flexDirection: 'row', alignItems: 'center' },
  title: { fontSize: fontSize.small, color: colors.textSoft },
  input: {
    height: FIELD_HEIGHT,
    padding: 0,
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
    fontSize: fontSize.body,
    color: colors.text,
  },
});
