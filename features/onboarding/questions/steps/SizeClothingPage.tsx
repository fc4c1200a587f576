/*
 * Asks for her usual size in each kind of garment, with one group of buttons per sub-question of
 * the page. The sizes belong to the caller: a tap goes out through `onChange` and returns as the
 * `sizes` prop, from which the submission is built anew on each render. Going forward runs
 * `confirmAndSave`, which either saves at once or has her confirm sizes that she hasn't touched.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { totesChanged } from '@/common/events/facts';
import { colors, fontSize } from '@/common/theme';
import { RequiredField } from '@/common/ui/edges/RequiredField';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';
import { askWhetherSizesAreRight } from '../../kit/askWhetherSizesAreRight';
import type { UsualSizes } from '../../kit/getNumberSize';
import { OptionButton } from '../../kit/OptionButton';
import { queueSizer } from '../../kit/profileService';
import { StepFrame } from '../StepFrame';
import type { StepProps } from '../StepProps';
import { usualSizes } from '../submissions';
import { useStepSaver } from '../useStepSaver';

/**
 * Keyed by the `value` of a sub-question, not by its label. One that isn't listed here draws
 * nothing.
 */
const KINDS: Record<string, keyof UsualSizes> = {
  上衣: 'topSize',
  裤子: 'pantSize',
  牛仔裤: 'jeanSize',
  连衣裙: 'dressSize',
  半裙: 'skirtSize',
};

interface Props extends StepProps {
  sizes: UsualSizes;
  onChange(sizes: UsualSizes): void;
}

export function SizeClothingPage({ sizes, onChange, ...step }: Props) {
  const page = step.questions.at<string | number>(step.position).pages?.[1];
  // A ref, because nothing on the page is drawn from it. It starts as false at each mount, so
  // sizes chosen on an earlier visit count as untouched.
  const hasTapped = useRef(false);
  const saver = useStepSaver(step);
  const submission = usualSizes(sizes);

  const save = () =>
    saver.style(submission, async () => {
      // This runs after the style is saved and before the step moves on, so a failing `queueSizer`
      // keeps her here. Others skip it and move on.
      if (!rootStores.currentCustomerStore.isSubscriber) return;
      // Her first tote follows from it.
      await queueSizer();
      totesChanged();
    });

  const confirmAndSave = () => {
    // With a size missing there is nothing to confirm, and `save` ends in the toast about the
    // missing answer.
    if (hasTapped.current || !submission) return save();
    askWhetherSizesAreRight(save);
  };

  return (
    <StepFrame step={step} page={page} sender={saver.sender} onForward={confirmAndSave}>
      {page?.sub_questions?.map(({ value: name, tips: label, buttons }) => {
        const kind = KINDS[name];
        if (!kind) return null;
        return (
          <RequiredField key={name} isEmpty={!sizes[kind]} role="radiogroup" aria-label={label}>
            <Text style={styles.label}>{label}</Text>
            <View style={styles.sizes}>
              {buttons?.map(({ value, tips = '' }) => (
                <OptionButton
                  key={value}
                  title={tips}
                  isSelected={value === sizes[kind]}
                  takesEveryTap
                  style={tips === 'XXXL' ? styles.wideSize : styles.size}
                  onPress={() => {
                    hasTapped.current = true;
                    onChange({ ...sizes, [kind]: value });
                  }}
                />
              ))}
            </View>
          </RequiredField>
        );
      })}
    </StepFrame>
  );
}

const styles = StyleSheet.create({
  label: { fontSize: fontSize.small, color: colors.textSoft },
  sizes: {
    marginTop: 10,
    marginBottom: 20,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: scaleSize(10),
  },
  size: { width: scaleSize(40) },
  wideSize: { width: scaleSize(94) },
});
