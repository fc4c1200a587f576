import { observer } from 'mobx-react';
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { measuresChanged } from '@/common/events/facts';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useWheel } from '@/common/picker/useWheel';
import { useSender } from '@/common/requests/useSender';
import { requireSignIn } from '@/common/requireSignIn';
import { colors, fontSize } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { FormFields } from '@/common/ui/edges/FormFields';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import { BirthdayTip } from '@/features/onboarding/kit/birthday/BirthdayTip';
import { useBirthday } from '@/features/onboarding/kit/birthday/useBirthday';
import { saveStyle } from '@/features/onboarding/kit/profileService';
import { rootStores } from '@/stores';
import type { PickerValue } from '@/stores/app/PickerConfig';
import { PageHeading } from '../PageHeading';
import { WheelBox } from '../WheelBox';
import { MODIFY_TYPE, type ModifyType } from './MODIFY_TYPE';
import { profileEdits } from './profileEdits';

/** Changes her occupation, marital status or birthday. Without a known `type` it closes again. */
export default function ModifyProfileContainer({
  navigation,
  route,
}: ScreenProps<'ModifyProfile'>) {
  const type = Object.values(MODIFY_TYPE).find((known) => known === route.params?.type);
  useEffect(() => {
    if (!type) navigation.goBack();
  }, [type, navigation]);

  return (
    <TitledScreen hasBottomLine={false}>
      {type && <ProfileForm key={type} type={type} onSaved={navigation.goBack} />}
    </TitledScreen>
  );
}

const ProfileForm = observer(({ type, onSaved }: { type: ModifyType; onSaved(): void }) => {
  const { currentCustomerStore } = rootStores;
  const edit = profileEdits[type];
  const isBirthday = type === MODIFY_TYPE.BIRTHDAY;
  const sender = useSender();
  const birthday = useBirthday();
  const isLocked = isBirthday && birthday.isLocked;
  const [labels, setLabels] = useState<PickerValue[]>([]);
  const wheel = useWheel({
    pickerData: useMemo(() => edit.getData(), [edit]),
    pickerTitleText: `选择${edit.word}`,
    pickerType: isBirthday ? 'birthday' : null,
    value: labels.length ? labels : edit.toLabels(currentCustomerStore.style),
    selectedValue: edit.firstLabels,
    onConfirm: setLabels,
  });

  // After a failure her choice still stands, and the button works again.
  const _updateCustomer = () =>
    sender.run(() => saveStyle(edit.toInput(labels)), {
      onDone() {
        onSaved();
        if (isBirthday) measuresChanged();
      },
    });

  return (
    <>
      <PageHeading title={`修改${edit.word}`}>
        {isBirthday && <BirthdayTip labels={labels} />}
      </PageHeading>
      <View style={styles.form}>
        <FormFields sender={sender}>
          <WheelBox label={edit.word} text={wheel.text} isLocked={isLocked} onPress={wheel.open} />
        </FormFields>
        {isBirthday && !isLocked && (
          <Text style={styles.note}>生日日期只能修改一次， 请填写正确。</Text>
        )}
        {!isLocked && (
          <Button
            title=" 提交 "
            disabled={!labels.length}
            sender={sender}
            style={styles.button}
            onPress={() => requireSignIn() && _updateCustomer()}
          />
        )}
      </View>
    </>
  );
});

const styles = StyleSheet.create({
  form: { padding: 20, gap: 12 },
  note: { fontSize: fontSize.small, color: colors.textFaint },
  button: { marginTop: 28 },
});
