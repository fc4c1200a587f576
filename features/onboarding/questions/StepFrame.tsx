import { observer } from 'mobx-react';
import { type PropsWithChildren, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Sender } from '@/common/requests/Sender';
import { colors } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { FormFields } from '@/common/ui/edges/FormFields';
import { type Form, FormScrollView } from '@/common/ui/edges/FormScrollView';
import { Spinner } from '@/common/ui/motion/Spinner';
import { Icon } from '@/common/ui/pictures/Icon';
import { scaleSize } from '@/common/ui/scaleSize';
import { touchSlop } from '@/platform/gestures/touchSlop';
import type { QuestionPage } from '../kit/questionDocument';
import { OnboardingStepHeader } from './OnboardingStepHeader';
import type { StepProps } from './StepProps';

type Props = PropsWithChildren<{
  step: StepProps;
  page?: Pick<QuestionPage, 'title' | 'page_title'>;
  hidesNumber?: boolean;
  /** The one that saves the step. */
  sender: Sender;
  onForward?(): void;
  /** Of a button that takes the arrows' place. */
  buttonTitle?: string;
}>;

/** A step's header and answers, which scroll, over the arrows to the steps beside it. */
export const StepFrame = observer((props: Props) => {
  const { step, page, hidesNumber, sender, onForward, buttonTitle, children } = props;
  const form = useRef<Form>(null);
  const forward = () => {
    // As long as there is one, `onForward` refuses the step.
    form.current?.showEmptyField();
    onForward?.();
  };
  return (
    <>
      <FormScrollView ref={form} bounces={false} contentContainerStyle={styles.content}>
        <OnboardingStepHeader step={hidesNumber ? undefined : step} page={page} />
        <FormFields sender={sender}>{children}</FormFields>
      </FormScrollView>
      <View style={styles.footer}>
        {buttonTitle ? (
          <Button title={buttonTitle} sender={sender} onPress={forward} />
        ) : (
          <View style={styles.arrows}>
            {step.previous && (
              <Touchable
                aria-label="上一步"
                {...touchSlop(12)}
                style={[styles.arrow, styles.back]}
                onPress={step.previous}
              >
                <Icon name="arrow-right" color={colors.textSoft} />
              </Touchable>
            )}
            {onForward && (
              <Touchable
                aria-label="下一步"
                {...touchSlop(12)}
                style={[styles.arrow, styles.forward]}
                onPress={forward}
              >
                {sender.isBusy ? (
                  <Spinner type="circle" size={18} color={colors.white} />
                ) : (
                  <Icon name="arrow-right" color={colors.white} />
                )}
              </Touchable>
            )}
          </View>
        )}
      </View>
    </>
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
