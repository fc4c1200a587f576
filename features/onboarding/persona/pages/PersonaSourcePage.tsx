/*
 * Collects two multiple choices and offers the way on once each holds at least one option.
 * Question draws both in the same way and keeps no state; the chosen options live in the page and
 * become entries only when next runs. The two questions are told apart by their order alone: the
 * first fills source, the second appMedium.
 */
import xor from 'lodash/xor';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  type PersonaPageProps,
  type PortraitOption,
  type PortraitQuestion,
  toEntry,
} from '../personaRecord';
import { PersonaChoices } from './PersonaChoice';
import { PersonaFrame, PersonaHeading } from './PersonaFrame';

const isNone = ({ content }: PortraitOption) => content === '没有';

/** Where she has heard of us, and what she reads and watches. */
export function PersonaSourcePage({ page, onNext }: PersonaPageProps) {
  const [sourceQuestion, mediumQuestion] = page.portrait_questions ?? [];
  const [sources, setSources] = useState<PortraitOption[]>([]);
  const [media, setMedia] = useState<PortraitOption[]>([]);

  // The option 没有 excludes the others: tapping it leaves it alone in the list, a second tap
  // included, and tapping another removes it. xor adds an absent option and takes out a held one,
  // comparing by identity, so [A, B] with B tapped becomes [A].
  const toggleSource = (option: PortraitOption) =>
    setSources(isNone(option) ? [option] : xor(sources, [option]).filter((held) => !isNone(held)));
  const next = () =>
    onNext({
      source: sources.map((option) => toEntry(sourceQuestion, option)),
      appMedium: media.map((option) => toEntry(mediumQuestion, option)),
    });

  return (
    <PersonaFrame title={page.title} onNext={sources.length > 0 && media.length > 0 && next}>
      <Question question={sourceQuestion} chosen={sources} onPress={toggleSource} />
      <Question
        question={mediumQuestion}
        chosen={media}
        onPress={(option) => setMedia(xor(media, [option]))}
      />
    </PersonaFrame>
  );
}

interface QuestionProps {
  question?: PortraitQuestion;
  chosen: PortraitOption[];
  onPress(option: PortraitOption): void;
}

function Question({ question, chosen, onPress }: QuestionProps) {
  return (
    <View style={styles.question}>
      <PersonaHeading>{question?.content}</PersonaHeading>
      <PersonaChoices
        role="checkbox"
        question={question}
        columns={3}
        chosenIds={chosen.map(({ id }) => id)}
        onPress={onPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  question: { marginTop: 36, gap: 20 },
});
