import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { rootStores } from '@/stores';
import type { PickerValue } from '@/stores/app/PickerConfig';
import { toBirthdayLabels } from '../../kit/birthday/birthdayLabels';
import { saveHomeCity } from '../../kit/homeCity';
import { BirthdayField, NicknameField } from '../../kit/ProfilePickerField';
import { saveNickname } from '../../kit/profileService';
import { StepFrame } from '../StepFrame';
import type { StepProps } from '../StepProps';
import { basicInfo } from '../submissions';
import { useStepSaver } from '../useStepSaver';
import { DetailFields, storedDetails } from './DetailFields';

/** Asks a new member for her name, her birthday and a few details. */
export function BasicInfo(step: StepProps) {
  const customer = rootStores.currentCustomerStore;
  const page = step.questions.at(step.position).pages?.[0];
  const [nickname, setNickname] = useState(() => customer.nickname ?? '');
  const [birthday, setBirthday] = useState<PickerValue[]>(() =>
    toBirthdayLabels(customer.style.birthday),
  );
  const [details, setDetails] = useState(storedDetails);
  const saver = useStepSaver(step);

  const save = () => {
    const name = nickname.trim();
    saver.style(basicInfo(details, name, birthday), () =>
      Promise.all([saveNickname(name), saveHomeCity(details.city)]),
    );
  };

  return (
    <StepFrame step={step} page={page} sender={saver.sender} onForward={save}>
      <View style={styles.fields}>
        <NicknameField value={nickname} maxLength={15} onChangeText={setNickname} />
        <BirthdayField value={birthday} placeholder="请选择你的生日日期" onConfirm={setBirthday} />
        <DetailFields details={details} onChange={setDetails} />
      </View>
    </StepFrame>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 39 },
});
