import range from 'lodash/range';
import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { AboveKeyboard } from '@/common/ui/edges/AboveKeyboard';
import type { AnalyticsProperties } from '@/platform/sdk/analytics';
import type { Questions } from '../kit/questionDocument';
import { StepPager } from '../kit/StepPager';
import { useMoveGuard } from '../kit/useMoveGuard';
import { useStepIndex } from '../kit/useStepIndex';
import type { StepProps } from './StepProps';
import { AbsolutelyNot } from './steps/AbsolutelyNot';
import { BasicInfo } from './steps/BasicInfo';
import { BodyType } from './steps/BodyType';
import { DailyDressUp } from './steps/DailyDressUp';
import { Defect } from './steps/Defect';
import { ModelImages } from './steps/ModelImages';
import { OnboardingFavoriteStyle } from './steps/OnboardingFavoriteStyle';
import { Habit, Occasion } from './steps/OptionSteps';
import { PersonalInformation } from './steps/PersonalInformation';
import { Size } from './steps/Size';
import { Wish } from './steps/Wish';

type Step = ComponentType<StepProps & { onFinish(): void }>;

// biome-ignore format: five steps a line
const SUBSCRIBER_STEPS: Step[] = [
  BasicInfo, Habit, Wish, OnboardingFavoriteStyle, BodyType,
  Size, Defect, AbsolutelyNot, Occasion, DailyDressUp,
];

// biome-ignore format: five steps a line
const NON_SUBSCRIBER_STEPS: Step[] = [
  Habit, Wish, ModelImages, BodyType, Size,
  Defect, AbsolutelyNot, Occasion, PersonalInformation, DailyDressUp,
];

interface Props {
  questions: Questions;
  isSubscriber: boolean;
  /** The last step is saved, and her first tote asked for. */
  onFinish(): void;
  onFailure(): void;
}

export function QuestionFlow({ questions, isSubscriber, onFinish, onFailure }: Props) {
  const steps = isSubscriber ? SUBSCRIBER_STEPS : NON_SUBSCRIBER_STEPS;
  const { index, isShown, forward, back } = useStepIndex(questions.stepCount);
  const mayMove = useMoveGuard();

  const nextFrom = (place: number) => (properties?: AnalyticsProperties) => {
    if (!isShown(place) || !mayMove()) return;
    forward();
    if (properties) AnalyticsTracker.profileSet(properties);
  };

  return (
    <AboveKeyboard style={styles.fill}>
      <StepPager index={index}>
        {range(questions.stepCount).map((place) => {
          const Step = steps[place];
          return (
            Step && (
              <Step
                key={place}
                questions={questions}
                position={place + 1}
                next={nextFrom(place)}
                previous={place > 0 ? back : undefined}
                onFinish={onFinish}
                onFailure={onFailure}
              />
            )
          );
        })}
      </StepPager>
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
});
