import { observer } from 'mobx-react';
import type { ComponentProps, PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Sender } from '@/common/requests/Sender';
import { colors } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { FormScrollView } from '@/common/ui/edges/FormScrollView';
import { Spinner } from '@/common/ui/motion/Spinner';
import { Icon } from '@/common/ui/pictures/Icon';
import { scaleSize } from '@/common/ui/scaleSize';
import { touchSlop } from '@/platform/gestures/touchSlop';
import { OnboardingStepHeader } from './OnboardingStepHeader';

type Props = PropsWithChildren<ComponentProps<typeof OnboardingStepHeader> & { footer: ReactNode }>;

/** A step's header and answers, which scroll, over its controls. */
export function StepFrame({ step, page, footer, children }: Props) {
  return (
    <>
      <FormScrollView bounces={false} contentContainerStyle={styles.content}>
        <OnboardingStepHeader step={step} page={page} />
        {children}
      </FormScrollView>
      <View style={styles.footer}>{footer}</View>
    </>
  );
}

interface ArrowsProps {
  /** The one that saves the step. */
  sender: Sender;
  onBack?(): void;
  onForward?(): void;
}

export const StepArrows = observer(function StepArrows({ sender, onBack, onForward }: ArrowsProps) {
  return (
    <View style={styles.arrows}>
      {onBack && (
        <Touchable
          aria-label="上一步"
          {...touchSlop(12)}
          style={[styles.arrow, styles.back]}
          onPress={onBack}
        >
          <Icon name="arrow-right" color={colors.textSoft} />
        </Touchable>
      )}
      {onForward && (
        <Touchable
          aria-label="下一步"
          {...touchSlop(12)}
          style={[styles.arrow, styles.forward]}
          onPress={onForward}
        >
          {sender.isBusy ? (
            <Spinner type="circle" size={18} color={colors.white} />
          ) : (
            <Icon name="arrow-right" color={colors.white} />
          )}
        </Touchable>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  content: { paddingHorizontal: scaleSize(40), paddingBottom: 16 },
  footer: { paddingTop: 12, paddingBottom: scaleSize(30), paddingHorizontal: scaleSize(40) },
  arrows: { flexDirection: 'row', justifyContent: 'space-evenly' },
  arrow: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
  },
  back: { borderWidth: 1, borderColor: '#cccccc', transform: [{ scaleX: -1 }] },
  forward: { backgroundColor: colors.accent },
});
