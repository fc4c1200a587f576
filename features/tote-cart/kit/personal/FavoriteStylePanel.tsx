/*
 * Lets her change her favourite styles in a panel. FavoriteStylePanel loads the portrait question
 * and mounts StyleChoice once it is found. StyleChoice keeps the options that the grid reports and
 * saves them on confirmation. When the save is answered, the change is announced and the panel is
 * closed.
 */
import type { ResultOf } from 'gql.tada';
import { useState } from 'react';
import { Dimensions, ScrollView, StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { PORTRAIT_PAGE } from '@/api/groups/userPersona';
import { portraitChanged } from '@/common/events/facts';
import { useSender } from '@/common/requests/useSender';
import { colors, fontSize, space } from '@/common/theme';
import { PanelBottomButton } from '@/common/ui/buttons/PanelBottomButton';
import { Awaited } from '@/common/ui/layers/Awaited';
import { Spinner } from '@/common/ui/motion/Spinner';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import { PortraitOptionGrid } from '@/features/onboarding/kit/styles/PortraitOptionGrid';
import { saveFavoriteStyles } from '@/features/onboarding/kit/styles/saveFavoriteStyles';
import type {
  PortraitOption,
  PortraitQuestion,
} from '@/features/onboarding/kit/styles/toggleOption';
import { rootStores } from '@/stores';

const TITLE = '更改我喜欢的风格';

/**
 * Uses just the first question of the first page. An answer without pages or questions reads as
 * undefined.
 */
const readQuestion = ({ portrait_pages_v2: pages }: ResultOf<typeof PORTRAIT_PAGE>) =>
  pages?.[0]?.portrait_questions?.[0];

/** For the bottom panel. */
export function FavoriteStylePanel() {
  // Until a question is found, Awaited stands in for the choice and gets the spinner as its
  // waiting view.
  const answer = useNeededAnswer(SERVICE_TYPES.userPersona.PORTRAIT_PAGE, readQuestion);

  return (
    <View role="dialog" aria-label={TITLE} style={styles.panel}>
      {answer.found ? (
        <StyleChoice question={answer.found} />
      ) : (
        <Awaited answer={answer} waiting={<Spinner style={styles.spinner} />} />
      )}
    </View>
  );
}

/**
 * A component of its own, so that its state begins with the question and neither the grid nor the
 * save has to handle a missing one.
 */
function StyleChoice({ question }: { question: PortraitQuestion }) {
  const sender = useSender();
  // Filled by the grid through updateOptions. The button is disabled while this is empty, so she
  // can't save without a choice.
  const [options, setOptions] = useState<PortraitOption[]>([]);

  const save = () =>
    saveFavoriteStyles(sender, question, options, {
      everyTap: true,
      // The announcement doesn't depend on the panel still being there, because other parts may
      // need to hear of the new styles anyway. Hiding does depend on sender.isOpen: hide() names
      // no panel, so a late answer could otherwise close a different one.
      onAnswer() {
        portraitChanged();
        if (sender.isOpen) rootStores.panelStore.hide();
      },
    });

  return (
    <>
      <Text role="heading" style={styles.title}>
        {TITLE}
      </Text>
      <Text style={styles.limit}>最多选择2个</Text>
      <ScrollView contentContainerStyle={styles.options}>
        <PortraitOptionGrid
          data={question}
          updateOptions={setOptions}
          style={styles.grid}
          itemStyle={styles.tile}
        />
      </ScrollView>
      <PanelBottomButton
        buttonTitle="确认更改"
        disabled={options.length === 0}
        didSelectedSize={save}
      />
    </>
  );
}

/**
 * The window's height is read once, when the module loads. At a height of 600 the panel is limited
 * to 510, whatever 550 scales to.
 */
const styles = StyleSheet.create({
  // Some of the background stays in reach, to close the panel by.
  panel: { height: scaleSize(550, { max: Dimensions.get('window').height * 0.85 }) },
  spinner: { margin: 'auto' },
  title: {
    marginTop: 20,
    fontSize: fontSize.title,
    fontWeight: '700',
    color: colors.text,
    textAlign: 'center',
  },
  limit: { marginVertical: 6, fontSize: 13, color: colors.textFaint, textAlign: 'center' },
  options: { paddingVertical: space.small },
  grid: { rowGap: scaleSize(9), paddingHorizontal: scaleSize(16) },
  tile: { width: scaleSize(79) },
});
