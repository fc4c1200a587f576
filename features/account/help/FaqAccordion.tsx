/*
 * Turns a FAQ document into tabs and the questions of one of them. The parent holds the choice: a
 * press reports the type through `didSelectedItem`, and it comes back as `onFocusType`, which
 * marks the tab and picks the questions. The document is read through `readCategories` and
 * `readQuestions`, so a malformed one gives empty lists or texts.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';
import type { FaqData } from '@/stores/app/FaqStore';
import { FaqQuestionList } from './FaqQuestionList';
import { readCategories, readQuestions } from './readFaq';

interface Props {
  faqData: FaqData;
  onFocusType: string;
  didSelectedItem(type: string): void;
}

/** The categories on the left, the questions of the chosen one on the right. */
export function FaqAccordion({ faqData, onFocusType, didSelectedItem }: Props) {
  // The key on `FaqQuestionList` mounts a new list for each type. Without it, a question open at
  // place 2 would leave place 2 open in the next category. The tabs are keyed by place, since a
  // downloaded document may repeat a type or lack it.
  return (
    <View style={styles.columns}>
      <View role="tablist" style={styles.categories}>
        <ScrollView showsVerticalScrollIndicator={false}>
          {readCategories(faqData).map(({ title, type }, place) => (
            <FaqCategoryItem
              key={place}
              title={title}
              isFocus={type === onFocusType}
              didSelected={() => didSelectedItem(type)}
            />
          ))}
        </ScrollView>
      </View>
      <FaqQuestionList key={onFocusType} questions={readQuestions(faqData, onFocusType)} />
    </View>
  );
}

function FaqCategoryItem(props: { title: string; isFocus: boolean; didSelected(): void }) {
  const { title, isFocus, didSelected } = props;
  return (
    <Touchable
      role="tab"
      aria-selected={isFocus}
      style={[styles.tab, isFocus && styles.focusedTab]}
      onPress={didSelected}
    >
      {isFocus && <View style={styles.mark} />}
      <Text numberOfLines={2} style={[styles.title, isFocus && styles.focusedTitle]}>
        {title}
      </Text>
    </Touchable>
  );
}

/**
 * `mark` is positioned absolutely, so the title doesn't move when its tab gets the focus.
 */
const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row' },
  categories: { width: 110, backgroundColor: colors.wash },
  tab: {
    height: 60,
    paddingHorizontal: 8,
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderColor: colors.white,
  },
  focusedTab: { backgroundColor: colors.white },
  mark: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    width: 4,
    backgroundColor: colors.highlight,
  },
  title: { fontSize: 11, lineHeight: 16, color: colors.text, textAlign: 'center' },
  focusedTitle: { color: colors.highlight },
});
