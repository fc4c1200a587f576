/*
 * Shows how far she has come as a row of numbered circles joined by dashed lines. It keeps no
 * state and draws just what its two props say.
 */
import range from 'lodash/range';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { DashedLine } from '@/common/ui/DashedLine';
import { Text } from '@/common/ui/text/Text';

interface Props {
  /**
   * With a single step, or none, nothing is drawn.
   */
  maxStep: number;
  /** From 1. */
  activeStep: number;
}

/**
 * Three steps give the circles 1, 2 and 3, with a line after 1 and after 2 but none after the
 * last. Only the active circle is filled; the steps before it look like those to come. An
 * `activeStep` outside 1 to `maxStep` fills no circle.
 */
export function RecommendStepIndicator({ maxStep, activeStep }: Props) {
  if (maxStep <= 1) return null;
  return (
    <View aria-label={`第${activeStep}步，共${maxStep}步`} style={styles.row}>
      {range(1, maxStep + 1).map((step) => (
        <Fragment key={step}>
          <View style={[styles.circle, step === activeStep && styles.activeCircle]}>
            <Text style={[styles.number, step === activeStep && styles.activeNumber]}>{step}</Text>
          </View>
          {step < maxStep && (
            <DashedLine
              lineWidth={1}
              color={colors.white}
              backgroundColor={colors.accent}
              style={styles.line}
            />
          )}
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 32,
    paddingTop: space.small,
    paddingBottom: 12,
  },
  circle: {
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    borderWidth: 1,
    borderColor: colors.white,
  },
  activeCircle: { backgroundColor: colors.white },
  number: { fontSize: fontSize.small, lineHeight: 14, color: colors.white },
  activeNumber: { color: colors.accent },
  line: { flex: 1, maxWidth: 176 },
});
