import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useSender } from '@/common/requests/useSender';
import { colors, space } from '@/common/theme';
import { RatingStars } from '@/common/ui/buttons/RatingStars';
import { FormFields } from '@/common/ui/edges/FormFields';
import { KeyboardLiftScrollArea } from '@/common/ui/edges/KeyboardLiftScrollArea';
import { BarButtonItem, NavigationBar, SafeAreaView } from '@/common/ui/NavigationBar';
import { scaleSize } from '@/common/ui/scaleSize';
import { CountedTextInput } from '@/common/ui/text/CountedTextInput';
import { Text } from '@/common/ui/text/Text';
import { useBackKey } from '@/common/useBackKey';
import { rootStores } from '@/stores';
import { ButtonBar } from '../parts/ButtonBar';
import { look } from '../parts/look';
import { RatingButton } from '../parts/RatingButton';
import { SwapVerdict } from './SwapVerdict';

/** Follows a placed order. Once she has tried to answer, she may also go on without. */
export default observer(function RateToteSwapContainer({
  navigation,
  route,
}: ScreenProps<'RateToteSwap'>) {
  const { appStore } = rootStores;
  const { questionnaire, tote_id, ...handedOn } = route.params;
  const sender = useSender();
  const [verdict] = useState(() => new SwapVerdict());
  const [hasTried, setHasTried] = useState(false);
  const goOn = () => navigation.replace('ToteLockSuccess', handedOn);
  const maySkip = hasTried && !sender.isBusy;
  useBackKey(() => {
    if (maySkip) goOn();
  });

  function submit() {
    const problem = verdict.findProblem();
    if (problem) return appStore.showToastWithOpacity(problem);

    setHasTried(true);
    sender.mutate(
      SERVICE_TYPES.rating.MUTATION_SUBMIT_TOTE_SWAP_QUESTIONNAIRE,
      { input: { ...verdict.toInput(), tote_id } },
      {
        onAnswer() {
          appStore.showToast('感谢反馈', 'success');
          if (sender.isOpen) goOn();
        },
        onRefusal: (_words, { SubmitToteSwapQuestionnaire: answer }) =>
          appStore.showToast(answer?.error || '提交失败', 'error'),
      },
    );
  }

  return (
    <SafeAreaView style={styles.screen}>
      <NavigationBar
        hasBottomLine={false}
        rightBarButtonItem={maySkip && <BarButtonItem title="跳过" onPress={goOn} />}
      />
      <KeyboardLiftScrollArea
        contentContainerStyle={styles.form}
        footer={<ButtonBar title="提交" sender={sender} onPress={submit} />}
      >
        <FormFields sender={sender}>
          <Text style={[look.question, !verdict.asksForProblems && styles.lowered]}>
            {questionnaire.theme_question}
          </Text>
          <RatingStars setRatingNum={verdict.rate} />
          {verdict.asksForProblems && (
            <View style={styles.problems}>
              <Text style={[look.question, styles.second]}>
                {questionnaire.improvement_question}
              </Text>
              {questionnaire.options?.map(
                ({ key, value }) =>
                  !!key && (
                    <RatingButton
                      key={key}
                      title={value}
                      isSelected={verdict.options.includes(key)}
                      style={styles.option}
                      onPress={() => verdict.toggle(key)}
                    />
                  ),
              )}
              <CountedTextInput
                maxLength={150}
                height={112}
                placeholder="还有其他问题也可以在这里告诉我们"
                onChangeText={verdict.write}
              />
            </View>
          )}
        </FormFields>
      </KeyboardLiftScrollArea>
    </SafeAreaView>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  form: { paddingHorizontal: 32, paddingBottom: space.large },
  lowered: { marginTop: scaleSize(200) },
  problems: { gap: 12 },
  second: { marginBottom: 8, fontSize: 16 },
  option: { minHeight: 40 },
});
