import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useWheel } from '@/common/picker/useWheel';
import { useSender } from '@/common/requests/useSender';
import { requireSignIn } from '@/common/requireSignIn';
import { colors, fontSize, space } from '@/common/theme';
import { FormFields } from '@/common/ui/edges/FormFields';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';
import { FootButton } from '../FootButton';
import { WheelBox } from '../WheelBox';
import { applyForPause } from './applyForPause';
import { PauseReasons, PauseTerms, ResumeBubble } from './PauseViews';
import { getPauseEnds, type PauseEnd } from './pauseRules';

/** She applies for a pause of her membership. */
export default function ServiceHoldContainer({ navigation }: ScreenProps<'ServiceHold'>) {
  const { appStore, modalStore } = rootStores;
  const sender = useSender();
  const [ends] = useState(getPauseEnds);
  const [comment, setComment] = useState<string>();
  const [end, setEnd] = useState<PauseEnd>();
  const wheel = useWheel({
    pickerData: ends.map(({ label }) => label),
    pickerTitleText: '选择暂停会员时间',
    pickerTextEllipsisLen: 7,
    value: end && [end.label],
    onConfirm: ([picked]) => setEnd(ends.find(({ label }) => label === picked)),
  });

  const submit = () => {
    if (!comment) return appStore.showToast('请选择暂停理由', 'info');
    if (!end) return appStore.showToast('请选择暂停时间', 'info');
    const handleSubmit = () =>
      applyForPause(sender, { comment, to_date: end.toDate }, navigation.popToTop);
    modalStore.show(
      <CustomAlertView
        message="确定要暂停会员吗？"
        cancel={{ title: '再想想', type: 'normal' }}
        other={[{ title: '确定', type: 'highLight', onClick: handleSubmit }]}
      />,
    );
  };

  return (
    <TitledScreen hasBottomLine={false}>
      <ScrollView contentContainerStyle={styles.content}>
        <FormFields sender={sender}>
          <Text role="heading" style={styles.heading}>
            请告诉我们暂停的原因?
          </Text>
          <PauseReasons chosen={comment} onChoose={setComment} />
          <Text role="heading" style={[styles.heading, styles.later]}>
            想暂停到哪一天?
          </Text>
          <WheelBox
            label="暂停的时间"
            placeholder="请选择暂停的时间"
            text={wheel.text}
            onPress={wheel.open}
          />
          {end && <ResumeBubble day={end.resumeLabel} />}
        </FormFields>
        <PauseTerms />
      </ScrollView>
      <FootButton title="提交" sender={sender} onPress={() => requireSignIn() && submit()} />
    </TitledScreen>
  );
}

const styles = StyleSheet.create({
  content: { padding: 20 },
  heading: {
    marginBottom: space.medium,
    fontSize: fontSize.title,
    fontWeight: '600',
    color: colors.text,
  },
  later: { marginTop: 36 },
});
