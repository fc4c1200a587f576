import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useSender } from '@/common/requests/useSender';
import { colors, space } from '@/common/theme';
import { RatingStars } from '@/common/ui/buttons/RatingStars';
import { KeyboardLiftScrollArea } from '@/common/ui/edges/KeyboardLiftScrollArea';
import { NavigationBar, SafeAreaView } from '@/common/ui/NavigationBar';
import { scaleSize } from '@/common/ui/scaleSize';
import { CountedTextInput } from '@/common/ui/text/CountedTextInput';
import { Text } from '@/common/ui/text/Text';
import { useBackKey } from '@/common/useBackKey';
import { rootStores } from '@/stores';
import { ButtonBar } from '../parts/ButtonBar';
import { look } from '../parts/look';
import { RatingButton } from '../parts/RatingButton';
import { SwapVerdict } from './SwapVerdict';

/** Follows a placed order. Her answer is the only way on. */
export default observer(function RateToteSwapContainer({
  navigation,
  route,
}: ScreenProps<'RateToteSwap'>) {
  const { appStore } = rootStores;
  const { questionnaire, tote_id, ...handedOn } = route.params;
  const sender = useSender();
  const [verdict] = useState(() => new SwapVerdict());
  useBackKey(() => true);

  function submit() {
    const problem = verdict.findProblem();
    if (problem) return appStore.showToastWithOpacity(problem);

    // After a failure her answers stand, and she can send them again.
    sender.mutate(
      SERVICE_TYPES.rating.MUTATION_SUBMIT_TOTE_SWAP_QUESTIONNAIRE,
      { input: { ...verdict.toInput(), tote_id } },
      {
        onAnswer({ SubmitToteSwapQuestionnaire: answer }) {
          if (answer?.success) {
            appStore.showToast('感谢反馈', 'success');
            if (sender.isOpen) navigation.replace('ToteLockSuccess', handedOn);
          } else if (answer?.error) appStore.showToast(answer.error, 'error');
        },
      },
    );
  }

  return (
    <SafeAreaView style={styles.screen}>
      <NavigationBar hasBottomLine={false} />
      <KeyboardLiftScrollArea
        contentContainerStyle={styles.form}
        footer={<ButtonBar title="提交" sender={sender} onPress={submit} />}
      >
        <Text style={[look.question, !verdict.asksForProblems && styles.lowered]}>
          {questionnaire.theme_question}
        </Text>
        <RatingStars setRatingNum={verdict.rate} />
        {verdict.asksForProblems && (
          <View style={styles.problems}>
            <Text style={[look.question, styles.second]}>{questionnaire.improvement_question}</Text>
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
