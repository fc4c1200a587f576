import { observer } from 'mobx-react';
import { measuresChanged } from '@/common/events/facts';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useSender } from '@/common/requests/useSender';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { rootStores } from '@/stores';
import { readPersonaMeasures } from '@/stores/style/readPersonaMeasures';
import { queueSizer, saveMeasures } from '../kit/profileService';
import { StepPager } from '../kit/StepPager';
import { useStepIndex } from '../kit/useStepIndex';
import { MeasuresPage } from './measures/MeasuresPage';
import { measuresTexts } from './measures/measuresTexts';
import { firstKnown, useHeightAndWeight } from './measures/useHeightAndWeight';
import { useTapeQuestion } from './measures/useTapeQuestion';
import { toServiceSizes } from './sizeFields';
import { saveForIncentive, showIncentive } from './sizeRequests';
import { CommonSizesStep } from './usual/CommonSizesStep';
import { useUsualSizes } from './usual/useUsualSizes';

function storedOrFromPersona() {
  const { currentCustomerStore, userPersonaStore } = rootStores;
  const answers = [userPersonaStore.portraitAnswers?.userSize].flat();
  const [height_inches, weight] = readPersonaMeasures(answers).map(Number);
  return firstKnown(currentCustomerStore.style, { height_inches, weight });
}

/** Her measures, then her usual sizes. */
export default observer(function StyleAndSizeContainer({
  navigation,
}: ScreenProps<'StyleAndSize'>) {
  const { shown, pick, forSaving } = useHeightAndWeight(storedOrFromPersona);
  const hasTape = useTapeQuestion();
  const { sizes, setSizes, restOn, basis } = useUsualSizes();
  const steps = useStepIndex(2);
  const sender = useSender();
  const isSecond = steps.index > 0;

  function next() {
    const measures = steps.isShown(0) && forSaving();
    if (!measures) return;
    restOn(measures);
    // A failure does no harm: the last save holds both again.
    saveMeasures(measures).catch(() => {});
    steps.forward();
  }

  function save() {
    const saveAndReckon = async () => {
      const incentive = await saveForIncentive({ ...basis.current, ...toServiceSizes(sizes) });
      measuresChanged();
      await queueSizer();
      return incentive;
    };
    sender.run(saveAndReckon, {
      onAnswer: (incentive) =>
        incentive ? showIncentive(navigation, incentive) : navigation.goBack(),
    });
  }

  return (
    <TitledScreen hasBottomLine={false} onBack={isSecond ? steps.back : undefined}>
      <StepPager index={steps.index}>
        <MeasuresPage
          {...measuresTexts()}
          shown={shown}
          hintBasis={shown}
          hasTape={hasTape}
          onPick={(picked) => {
            pick(picked);
            restOn(picked);
          }}
          onNext={next}
        />
        <CommonSizesStep
          sizes={sizes}
          sender={sender}
          onChange={setSizes}
          onBack={steps.back}
          onSave={save}
        />
      </StepPager>
    </TitledScreen>
  );
});
