import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { useSender } from '@/common/requests/useSender';
import { colors, fontSize } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';
import { StepFrame } from '../StepFrame';
import type { StepProps } from '../StepProps';
import { preselect, toggleTile } from './neverWorn';

const RULED_OUT = require('@/assets/images/onboarding/ruled_out.svg');

/** The clothes that she never wears. */
export function AbsolutelyNot(step: StepProps) {
  const page = step.questions.at<(string | number)[]>(step.position).pages?.[0];
  const groups = page?.sub_questions ?? [];
  const [chosen, setChosen] = useState(() => preselect(groups, step.questions.savedCategories));
  const sender = useSender();

  const save = () => {
    const values = chosen.flatMap(({ categories }) => categories);
    sender.mutate(
      SERVICE_TYPES.me.MUTAITON_UPDATE_PRODUCT_FILTER,
      { input: { filters: { onboarding_clothing_categories: values } } },
      {
        onDone: () => step.next({ ob_nowear_category: values.join() }),
        onFailure: step.onFailure,
      },
    );
  };

  return (
    <StepFrame step={step} page={page} sender={sender} onForward={save}>
      {groups.map((group) => (
        <View key={group.question_id}>
          <Text style={styles.title}>
            {group.tips} <Text style={styles.note}>{group.display}</Text>
          </Text>
          <View style={styles.tiles}>
            {group.buttons?.map((tile) => {
              const isChosen = chosen.some(({ label }) => label === tile.tips);
              return (
                <Touchable
                  key={tile.tips}
                  role="checkbox"
                  aria-checked={isChosen}
                  aria-label={tile.tips}
                  style={styles.tile}
                  onPress={() => setChosen(toggleTile(chosen, group, tile))}
                >
                  <AppImage source={{ uri: tile.image_url }} style={styles.picture}>
                    {isChosen && <AppImage source={RULED_OUT} style={styles.picture} />}
                  </AppImage>
                  <Text style={styles.label}>{tile.tips}</Text>
                </Touchable>
              );
            })}
          </View>
        </View>
      ))}
    </StepFrame>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: fontSize.body, fontWeight: '600', color: colors.text },
  note: { fontSize: fontSize.small, fontWeight: '400', color: colors.textFaint },
  tiles: { marginTop: 16, marginBottom: 28, flexDirection: 'row', flexWrap: 'wrap', rowGap: 16 },
  tile: { width: '33.3%', alignItems: 'center', gap: 8 },
  picture: { width: 72, height: 72, borderRadius: 36, overflow: 'hidden' },
  label: { fontSize: fontSize.small, color: colors.textSoft },
});
