/*
 * Lists questions that unfold their paragraphs on a press. The state is a single place instead of
 * a flag for each row, which is why opening one question closes another. A place has a meaning
 * only within one list, so the component counts on its parent to give it a new key when the
 * questions change, as `FaqAccordion` does.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Line } from '@/common/ui/Line';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import type { FaqData } from '@/stores/app/FaqStore';

/** The questions of one category. One is open at a time. */
export function FaqQuestionList({ questions }: { questions: FaqData['questionsData'][string] }) {
  // Null means that none is open. Zero couldn't stand for that, as it is the place of the first
  // question.
  const [openPlace, setOpenPlace] = useState<number | null>(null);

  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      {questions.map(({ title, content }, place) => {
        // With place 1 open, a press on it sets null and closes it, while a press on place 3 sets
        // 3 and moves the opening there.
        const isOpen = place === openPlace;
        return (
          <View key={place} style={place > 0 && styles.line}>
            {place > 0 && <Line at="top" />}
            <Touchable
              aria-expanded={isOpen}
              style={styles.header}
              onPress={() => setOpenPlace(isOpen ? null : place)}
            >
              <Text style={styles.title}>{title}</Text>
              <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={12} color="#bbb" />
            </Touchable>
            {isOpen &&
              content.map((paragraph, index) => (
                <Text key={index} style={styles.paragraph}>
                  {paragraph}
                </Text>
              ))}
          </View>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: space.medium },
  line: { paddingTop: StyleSheet.hairlineWidth },
  header: {
    minHeight: 60,
    paddingVertical: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
  },
  title: { flex: 1, fontSize: 13, fontWeight: '700', lineHeight: 19, color: colors.text },
  paragraph: { marginBottom: 12, fontSize: 11, lineHeight: 16, color: colors.textSoft },
});
