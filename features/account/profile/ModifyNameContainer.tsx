import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useSender } from '@/common/requests/useSender';
import { requireSignIn } from '@/common/requireSignIn';
import { colors, fontSize } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AboveKeyboard } from '@/common/ui/edges/AboveKeyboard';
import { FormFields } from '@/common/ui/edges/FormFields';
import { FormScrollView } from '@/common/ui/edges/FormScrollView';
import { Icon } from '@/common/ui/pictures/Icon';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import { TextInput } from '@/common/ui/text/TextInput';
import { saveNickname } from '@/features/onboarding/kit/profileService';
import { rootStores } from '@/stores';
import { fieldStyle, PLACEHOLDER_COLOR } from '../fieldStyle';
import { PageHeading } from '../PageHeading';

export default function ModifyNameContainer({ navigation }: ScreenProps<'ModifyName'>) {
  const sender = useSender();
  const [nickname, setNickname] = useState(() => rootStores.currentCustomerStore.nickname ?? '');
  const name = nickname.trim();

  // After a failure her text still stands, and the button works again.
  const save = () => sender.run(() => saveNickname(name), { onDone: navigation.goBack });

  return (
    <TitledScreen hasBottomLine={false}>
      <AboveKeyboard style={styles.page}>
        <FormScrollView roomBelowField={120}>
          <PageHeading title="修改昵称" />
          <View style={styles.form}>
            <FormFields sender={sender} style={styles.field}>
              <TextInput
                autoFocus
                maxLength={15}
                placeholder="请输入昵称"
                placeholderTextColor={PLACEHOLDER_COLOR}
                value={nickname}
                style={styles.input}
                onChangeText={setNickname}
              />
              <Touchable aria-label="清空" style={styles.clear} onPress={() => setNickname('')}>
                <Icon name="close-circle" size={18} color={PLACEHOLDER_COLOR} />
              </Touchable>
            </FormFields>
            <Text style={styles.hint}>1-15个字符,仅支持中文、英文、数字、符号及其组合</Text>
            <Button
              title="提交"
              disabled={!name}
              sender={sender}
              onPress={() => requireSignIn() && save()}
            />
          </View>
        </FormScrollView>
      </AboveKeyboard>
    </TitledScreen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  form: { padding: 20 },
  field: { height: 48, flexDirection: 'row', borderBottomWidth: 1, borderColor: colors.line },
  input: { ...fieldStyle, flex: 1, fontSize: fontSize.large },
  clear: { width: 44, alignItems: 'flex-end', justifyContent: 'center' },
  hint: { marginTop: 12, marginBottom: 40, fontSize: fontSize.small, color: colors.textFaint },
});
