/*
 * Asks how she dresses for work, with one card for each option. The page keeps the chosen option
 * and sends it as `dressCodeForWork` when she moves on; until then the next button is disabled.
 * Each card is a `PersonaChoice` with its own content, and animates itself when `isChosen`
 * changes.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { colors, fontSize, radius } from '@/common/theme';
import { fadeTo } from '@/common/ui/motion/fadeTo';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';
import { type PersonaPageProps, type PortraitOption, toEntry } from '../personaRecord';
import { PersonaChoice } from './PersonaChoice';
import { PersonaFrame } from './PersonaFrame';

export function PersonaDressCodePage({ page, onNext }: PersonaPageProps) {
  // The page shows its first question; without one there are no cards and no way on by the next
  // button.
  const question = page.portrait_questions?.[0];
  const [chosen, setChosen] = useState<PortraitOption>();

  return (
    <PersonaFrame
      title={page.title}
      onNext={chosen && (() => onNext({ dressCodeForWork: toEntry(question, chosen) }))}
    >
      <View style={styles.cards}>
        {question?.portrait_options?.map((option) => (
          <PersonaOptionCard
            key={option.id}
            option={option}
            isChosen={option === chosen}
            onPress={() => setChosen(option)}
          />
        ))}
      </View>
    </PersonaFrame>
  );
}

interface CardProps {
  option: PortraitOption;
  isChosen: boolean;
  onPress(): void;
}

/**
 * The label is passed along with the children: they replace it on screen, and it remains the
 * card's accessible name.
 */
function PersonaOptionCard({ option, isChosen, onPress }: CardProps) {
  const [translateY] = useState(() => new Animated.Value(0));
  // The text moves up by 6 points to make room for the detail line under it, and comes back down
  // when another card is chosen.
  useEffect(() => fadeTo(translateY, isChosen ? -6 : 0), [translateY, isChosen]);

  return (
    <PersonaChoice label={option.content} isChosen={isChosen} style={styles.card} onPress={onPress}>
      <Animated.View style={[styles.texts, { transform: [{ translateY }] }]}>
        <Text style={[styles.content, isChosen && styles.accent]}>{option.content}</Text>
        {isChosen && (
          <Text numberOfLines={1} style={styles.detail}>
            {option.sub_content}
          </Text>
        )}
      </Animated.View>
      <AppImage source={{ uri: option.image }} style={styles.picture} />
    </PersonaChoice>
  );
}

/**
 * `card` overrides the height of 46 that the box has by default. `detail` is positioned
 * absolutely, 2 points under the 22-point line of the content, so its appearing doesn't change the
 * height of the text block.
 */
const styles = StyleSheet.create({
  cards: { marginTop: 48, gap: 24 },
  card: { height: 80, paddingLeft: 22, paddingRight: 10, flexDirection: 'row' },
  texts: { flex: 1 },
  content: { fontSize: fontSize.large, lineHeight: 22, fontWeight: '700', color: colors.text },
  accent: { color: colors.accent },
  detail: { position: 'absolute', top: 24, fontSize: 11, color: colors.textFaint },
  picture: { width: 60, height: 60, borderRadius: radius.medium, overflow: 'hidden' },
});
