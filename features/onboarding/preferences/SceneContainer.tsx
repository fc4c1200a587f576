/*
 * Lets her set how often she dresses for each occasion and saves the answers of that one page.
 * useQuestionPage supplies the question with her saved answers, OptionRows edits a local copy, and
 * a successful save goes back to the previous screen. It is an observer because the question's
 * position depends on whether the customer is a subscriber.
 */
import isEqual from 'lodash/isEqual';
import xorWith from 'lodash/xorWith';
import { observer } from 'mobx-react';
import { useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useSender } from '@/common/requests/useSender';
import { ActionBar, ActionButton } from '@/common/ui/buttons/ActionBar';
import { FormFields } from '@/common/ui/edges/FormFields';
import { Awaited } from '@/common/ui/layers/Awaited';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { OptionRows } from '../kit/OptionRows';
import { ProfileScroll } from '../kit/ProfileScroll';
import { StepTitle } from '../kit/StepTitle';
import { answersOfPage, type SavedAnswer } from '../kit/savedAnswers';
import { useQuestionPage } from './useQuestionPage';

/** How often she dresses for each occasion. */
export default observer(function SceneContainer({ navigation }: ScreenProps<'Scene'>) {
  const { answer, question } = useQuestionPage({ forSubscribers: 9, forOthers: 8 });
  // Cuts her saved answers down to this page. While the question is loading there are none.
  const saved = answersOfPage(question?.savedAnswers ?? [], question?.page);
  // The state stays undefined until her first change, so the answers follow the saved ones as soon
  // as these arrive, without an effect to copy them.
  const [answers = saved, setAnswers] = useState<SavedAnswer[]>();
  const sender = useSender();

  const save = () =>
    sender.mutate(
      SERVICE_TYPES.me.MUTAITON_CREATE_CUSTOMER_ATTRIBUTES,
      { input: { answers } },
      { onDone: navigation.goBack },
    );

  // The button compares entries by content and ignores their order, so an answer that is changed
  // and then changed back leaves nothing to save.
  return (
    <TitledScreen hasBottomLine={false}>
      <ProfileScroll>
        <StepTitle titleText="穿着场合" descriptText="注重场合是魅力的起点" />
        {question ? (
          <FormFields sender={sender}>
            <OptionRows
              layout="beside"
              page={question.page}
              answers={answers}
              onChange={setAnswers}
            />
          </FormFields>
        ) : (
          <Awaited answer={answer} />
        )}
      </ProfileScroll>
      <ActionBar>
        <ActionButton
          title="保存"
          disabled={xorWith(answers, saved, isEqual).length === 0}
          sender={sender}
          onPress={save}
        />
      </ActionBar>
    </TitledScreen>
  );
});
