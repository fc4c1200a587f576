import { StyleSheet, View } from 'react-native';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { scaleSize } from '@/common/ui/scaleSize';
import { AttributePreferenceItem } from '../../kit/AttributePreferenceItem';
import { StepPager } from '../../kit/StepPager';
import { useStepIndex } from '../../kit/useStepIndex';
import { StepFrame } from '../StepFrame';
import type { StepProps } from '../StepProps';
import { looks } from '../submissions';
import { useStepSaver } from '../useStepSaver';
import { useChosenValues } from './useChosenValues';

/** The looks that she likes, on several pages. */
export function ModelImages(step: StepProps) {
  const pages = step.questions.at(step.position).pages ?? [];
  const { index, isShown, forward, back } = useStepIndex(pages.length);

  return (
    <StepPager index={index}>
      {pages.map((_page, place) => (
        <ModelImagesPage
          {...step}
          key={place}
          place={place}
          previous={place > 0 ? back : step.previous}
          next={(properties = {}) => {
            if (!isShown(place)) return;
            if (place === pages.length - 1) return step.next(properties);
            AnalyticsTracker.profileSet(properties);
            forward();
          }}
        />
      ))}
    </StepPager>
  );
}

function ModelImagesPage({ place, ...step }: StepProps & { place: number }) {
  const page = step.questions.at(step.position).pages?.[place];
  const { question, values, toggle } = useChosenValues(step.questions, page);
  const saver = useStepSaver(step);
  const save = () => saver.answers(looks(values, place + 1, question));

  return (
    <StepFrame step={step} page={page} sender={saver.sender} onForward={save}>
      <View style={styles.grid}>
        {question?.images?.map(({ value, image_url }) => (
          <AttributePreferenceItem
            key={value}
            type={value}
            item={{ image: { uri: image_url?.selected } }}
            isSelected={values.includes(value)}
            onSelect={toggle}
            style={styles.tile}
          />
        ))}
      </View>
    </StepFrame>
  );
}

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: scaleSize(15),
  },
  tile: { width: scaleSize(140), height: scaleSize(140), padding: 2 },
});
