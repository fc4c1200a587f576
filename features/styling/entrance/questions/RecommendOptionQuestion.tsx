/*
 * Shows a question that is answered by choosing options, with its title, subtitle and rows of
 * options. The rows come from `getOptionRows` and the selection from the shared answers, to which
 * each press goes back. As an observer it is redrawn when the selection changes.
 */
import { observer } from 'mobx-react';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Avatar } from '@/common/ui/pictures/Avatar';
import { Text } from '@/common/ui/text/Text';
import type { Maybe } from '@/stores/records';
import type { QuestionProps } from './QuestionnaireAnswers';
import { getOptionRows } from './questionRules';
import { getCellWidth, RecommendOptionItem } from './RecommendOptionItem';

interface Props extends QuestionProps {
  /**
   * Set for a question that repeats the text of the one before it. The avatar goes with the title,
   * but the subtitle stays.
   */
  hidesText: boolean;
  recommender_image: Maybe<string>;
}

const KEYWORD = '绝对不穿';

export const RecommendOptionQuestion = observer(({ question, answers, ...props }: Props) => {
  const { rows, isLarge } = getOptionRows(question);
  const chosen = answers.optionsOf(question);
  // As wide as the last option, whose row it fills up. With five options in rows of three, the
  // fifth would otherwise be pushed to the right edge by `space-between`; the blank keeps it in
  // the middle column.
  const blank = { width: getCellWidth(question.mvp_options?.at(-1), isLarge), flexShrink: 1 };

  return (
    <View style={styles.question}>
      {!!question.content && !props.hidesText && (
        <View style={styles.titleRow}>
          <Avatar url={props.recommender_image} size={32} />
          <KeywordText content={question.content} />
        </View>
      )}
      {!!question.sub_content && <Text style={styles.subtitle}>{question.sub_content}</Text>}
      {rows.map((row, line) => (
        <View key={line} style={styles.row}>
          {row.map((option, place) =>
            option ? (
              <RecommendOptionItem
                key={place}
                option={option}
                isLarge={isLarge}
                isSelected={chosen.includes(option.id)}
                onPress={() => answers.toggleOption(question, option.id)}
              />
            ) : (
              <View key={place} style={blank} />
            ),
          )}
        </View>
      ))}
    </View>
  );
});

/**
 * Splitting takes the keyword out, so it is put back before each piece but the first. A text that
 * begins with it gives an empty first piece and still comes out whole.
 */
function KeywordText({ content }: { content: string }) {
  return (
    <Text style={styles.title}>
      {content.split(KEYWORD).map((piece, place) => (
        <Fragment key={place}>
          {place > 0 && <Text style={styles.keyword}>{KEYWORD}</Text>}
          {piece}
        </Fragment>
      ))}
    </Text>
  );
}

const styles = StyleSheet.create({
  question: { gap: 12 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flex: 1, fontSize: fontSize.large, fontWeight: '700', color: colors.text },
  keyword: { fontWeight: '500', color: colors.accent },
  subtitle: { fontSize: 13, color: colors.textSoft },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 4 },
});
