/*
 * Lets her choose her favourite styles again outside the questionnaire. The question comes from
 * useStyleQuestion, and until it is found the screen shows only the state of that request. The
 * grid reports its selection into options, which saveFavoriteStyles sends together with the
 * question through the shared sender. A successful answer leads back to the previous screen.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { portraitChanged } from '@/common/events/facts';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useSender } from '@/common/requests/useSender';
import { colors, fontSize } from '@/common/theme';
import { ActionBar, ActionButton } from '@/common/ui/buttons/ActionBar';
import { FormFields } from '@/common/ui/edges/FormFields';
import { Awaited } from '@/common/ui/layers/Awaited';
import { scaleSize } from '@/common/ui/scaleSize';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import { PortraitOptionGrid } from '../kit/styles/PortraitOptionGrid';
import { saveFavoriteStyles } from '../kit/styles/saveFavoriteStyles';
import type { PortraitOption } from '../persona/personaRecord';
import { useStyleQuestion } from '../persona/usePersonaPages';

export default function FavoriteStyleContainer({ navigation }: ScreenProps<'FavoriteStyle'>) {
  const answer = useStyleQuestion();
  const question = answer.found;
  // Filled only by the grid's updateOptions. While it is empty the save button stays disabled, so
  // an empty selection is never sent from here.
  const [options, setOptions] = useState<PortraitOption[]>([]);
  const sender = useSender();
  // This return has to stay below the hooks, which must run in the same order on every render.
  // Past it the question is certain to exist, and save relies on that.
  if (!question) {
    return (
      <TitledScreen hasBottomLine={false}>
        <Awaited answer={answer} />
      </TitledScreen>
    );
  }

  const save = () =>
    saveFavoriteStyles(sender, question, options, {
      // The change is announced only if the answer brought a new portrait, but the screen closes
      // in either case.
      onAnswer({ isNewPortrait }) {
        if (isNewPortrait) portraitChanged();
        navigation.goBack();
      },
    });

  return (
    <TitledScreen hasBottomLine={false}>
      <ScrollView contentContainerStyle={styles.body}>
        <Text role="heading" style={styles.title}>
          风格
        </Text>
        <Text style={styles.note}>最多选择2个</Text>
        <FormFields sender={sender}>
          <PortraitOptionGrid
            data={question}
            updateOptions={setOptions}
            style={styles.grid}
            itemStyle={styles.tile}
          />
        </FormFields>
      </ScrollView>
      <ActionBar>
        <ActionButton title="保存" disabled={options.length === 0} sender={sender} onPress={save} />
      </ActionBar>
    </TitledScreen>
  );
}

/**
 * The title, the note and each tile have the same left margin of 20 on top of the body's padding
 * of 15, so the first column of tiles lines up with the heading at a scaled 35.
 */
const styles = StyleSheet.create({
  body: { paddingHorizontal: scaleSize(15), paddingTop: 12, paddingBottom: 24 },
  title: { marginLeft: scaleSize(20), fontSize: 24, fontWeight: '700', color: colors.text },
  note: {
    marginLeft: scaleSize(20),
    marginTop: 8,
    fontSize: fontSize.body,
    color: colors.textFaint,
  },
  grid: {
    marginTop: 24,
    justifyContent: 'flex-start',
    rowGap: scaleSize(20),
  },
  tile: { marginLeft: scaleSize(20) },
});
