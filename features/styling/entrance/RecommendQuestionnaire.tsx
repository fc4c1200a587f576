/*
 * Leads her through the questions page by page and sends all answers together at the end. A
 * QuestionnaireAnswers object holds the choices and the photo uploads for as long as the screen
 * lives. Each page ends in leavePage, which slides on or, on the last page, calls submit. That
 * waits for the uploads and then sends, or first asks her if the wait fails. The state 'invite' is
 * required; otherwise the entrance is drawn instead.
 */
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import { NETWORK_MESSAGE } from '@/api/failures';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { ask } from '@/common/requests/ask';
import { useSender } from '@/common/requests/useSender';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { useLeaveQuestion } from '@/common/ui/layers/useLeaveQuestion';
import { SLIDE_MS, StepPager } from '@/features/onboarding/kit/StepPager';
import { useMoveGuard } from '@/features/onboarding/kit/useMoveGuard';
import { useStepIndex } from '@/features/onboarding/kit/useStepIndex';
import { rootStores } from '@/stores';
import { AccentScreen } from '../AccentScreen';
import { ServiceErrorPage } from '../InformationPage';
import { renewStylingService } from '../useStylingService';
import { QuestionnaireAnswers } from './questions/QuestionnaireAnswers';
import { RecommendQuestionPage } from './questions/RecommendQuestionPage';
import { RecommendStepIndicator } from './questions/RecommendStepIndicator';
import RecommendEntrance from './RecommendEntrance';

/** Once she has answered, her service is no longer an invitation. */
async function isDone() {
  const { me } = await ask(SERVICE_TYPES.recommendService.QUERY_ME_RECOMMEND_SERVICE, {});
  const state = me?.recommend_service?.state;
  // Without a state nothing is known. Returning false would claim that the answers haven't
  // arrived, so it throws instead.
  if (!state) throw NETWORK_MESSAGE;
  return state !== 'invite';
}

const Questionnaire = observer(({ navigation }: ScreenProps<'RecommendQuestionnaire'>) => {
  const { recommendServiceStore: store, appStore, modalStore } = rootStores;
  // The initializer runs once per mount, so her answers and their pages stay the same even if the
  // store receives new pages meanwhile.
  const [answers] = useState(() => new QuestionnaireAnswers(store.mvp_question_pages));
  const { pages } = answers;
  const step = useStepIndex(pages.length);
  const mayMove = useMoveGuard(SLIDE_MS);
  const sender = useSender();
  // Only the cleanup does something: uploads still running are cancelled when the screen goes
  // away.
  useEffect(() => () => answers.cancelUploads(), [answers]);

  const send = () =>
    sender.mutate(
      SERVICE_TYPES.recommendService.MUTATION_CREATE_MVP_RESULT,
      { input: { answers: answers.getEntries() } },
      {
        isDone,
        onDone() {
          // Has to be set before the replace, because the question about leaving is asked as long
          // as it is false.
          answers.isSent.set(true);
          if (sender.isOpen) navigation.replace('RecommendEntrance');
          else renewStylingService();
        },
      },
    );

  /** A photo that can't be uploaded must not keep her answers from the stylist. */
  const offerToSend = () =>
    modalStore.show(
      <CustomAlertView
        message={`还有${answers.uploadCount}张照片没有上传成功，要先提交其他信息吗？`}
        cancel={{ title: '再等等', type: 'normal' }}
        other={[{ title: '直接提交', type: 'highLight', onClick: send }]}
      />,
    );

  // Waits for the photos before sending. If the wait fails, the dialog takes the place of a
  // failure text, hence the null. Choosing to wait there starts nothing new, so she has to submit
  // again from the last page.
  const submit = () =>
    sender.run(() => answers.uploadsEnded(), {
      failureText: null,
      // The wait can outlast the screen, so both outcomes check isOpen before they send or ask.
      onDone: () => sender.isOpen && send(),
      onFailure: () => sender.isOpen && offerToSend(),
    });

  function leavePage(place: number, isSkipping: boolean) {
    // The second tap of a double tap would hit the page that slides in.
    if (!step.isShown(place) || !mayMove()) return;
    // Skipping passes over this check, but not over the guards against double taps.
    if (!isSkipping && answers.lacksAnswer(place)) {
      return appStore.showToastWithOpacity('你还有信息未填写');
    }
    // Of five pages, places 0 to 3 slide on and place 4 submits.
    if (place < pages.length - 1) return step.forward();
    submit();
  }

  // Stands above the early return because hooks must run in each render. With no pages there is
  // nothing to lose, so no question is asked.
  useLeaveQuestion(
    () => pages.length > 0 && !answers.isSent.get(),
    (leave) => (
      <CustomAlertView
        message="正在告诉我们你的穿着喜好，离开后已选择的信息不会被保留，确定要离开吗？"
        cancel={{ title: '离开', type: 'normal', onClick: leave }}
        other={[{ title: '留下', type: 'highLight' }]}
      />
    ),
  );

  if (pages.length === 0) return <ServiceErrorPage />;
  // The index counts from 0 and the indicator from 1. The handlers carry the place of their own
  // page, which lets leavePage ignore a page that isn't the shown one.
  return (
    <AccentScreen onBack={navigation.goBack}>
      <RecommendStepIndicator maxStep={pages.length} activeStep={step.index + 1} />
      <StepPager index={step.index} drawAhead={1}>
        {pages.map((page, place) => (
          <RecommendQuestionPage
            key={place}
            page={page}
            answers={answers}
            recommender_image={store.recommend_service_type?.recommender_image}
            sender={sender}
            onNext={() => leavePage(place, false)}
            onSkip={() => leavePage(place, true)}
          />
        ))}
      </StepPager>
    </AccentScreen>
  );
});

/** A link may open it at any time, also once she has answered. */
export default observer((props: ScreenProps<'RecommendQuestionnaire'>) =>
  rootStores.recommendServiceStore.state === 'invite' ? (
    <Questionnaire {...props} />
  ) : (
    <RecommendEntrance />
  ),
);
