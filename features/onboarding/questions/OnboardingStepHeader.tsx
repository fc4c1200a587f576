import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import type { QuestionPage } from '../kit/questionDocument';
import type { StepProps } from './StepProps';

interface Props {
  /** Without it there is no step line. */
  step?: Pick<StepProps, 'questions' | 'position'>;
  page?: Pick<QuestionPage, 'title' | 'page_title'>;
}

export function OnboardingStepHeader({ step, page }: Props) {
  return (
    <View style={styles.header}>
      {step && (
        <Text style={styles.step}>
          STEP {step.questions.at(step.position).false}{' '}
          <Text style={styles.total}>/ {step.questions.stepCount} </Text>
        </Text>
      )}
      <Text role="heading" style={styles.title}>
        {page?.title}
      </Text>
      <Text style={styles.subtitle}>{page?.page_title}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingTop: 28, paddingBottom: 30 },
  step: { marginBottom: 12, fontSize: fontSize.large, fontWeight: '600', color: colors.text },
  total: { fontSize: fontSize.small, fontWeight: '400', color: colors.textFaint },
  title: { fontSize: 22, fontWeight: '700', color: colors.text },
  subtitle: {
    maxWidth: scaleSize(289),
    marginTop: 8,
    fontSize: fontSize.small,
    lineHeight: 18,
    color: colors.textFaint,
  },
});
