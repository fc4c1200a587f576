import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { RequiredField } from '@/common/ui/edges/RequiredField';
import { Line } from '@/common/ui/Line';
import { Text } from '@/common/ui/text/Text';
import { look } from '../../parts/look';
import { findQuestion, findSet } from '../../ratingRules';
import type { GarmentVerdict } from '../GarmentVerdict';
import { RatingQuestionRow } from './RatingQuestionRow';

export const FitContainer = observer(({ verdict }: { verdict: GarmentVerdict }) => {
  const set = findSet(verdict.item.rating_question_sets, 'size');
  const fit = findQuestion(set, 'fit');
  const loose = verdict.item.rating_loose_reason_display;
  if (!fit) return null;

  return (
    <RequiredField isEmpty={verdict.owes.fit} style={look.section}>
      <Line at="top" />
      <RatingQuestionRow
        title={fit.display}
        options={fit.options}
        value={verdict.fit}
        onPress={verdict.answerFit}
      />
      {verdict.fit === 'false' && (
        <>
          <Text style={look.note}>不合身的地方</Text>
          {set?.questions?.map(
            ({ key, display, options }) =>
              !!key &&
              key !== 'fit' && (
                <RatingQuestionRow
                  key={key}
                  isSubQuestion
                  title={display}
                  options={options}
                  value={verdict.parts[key]}
                  onPress={(value) => verdict.answerPart(key, value)}
                />
              ),
          )}
          {verdict.isLooseAllOver && !!loose?.allow_display && (
            <View style={[look.greyBox, styles.loose]}>
              <Text style={look.text}>{loose.question}</Text>
              <RatingQuestionRow
                isSubQuestion
                options={loose.answers}
                value={verdict.parts.loose_reason}
                onPress={(value) => verdict.answerPart('loose_reason', value)}
              />
            </View>
          )}
        </>
      )}
    </RequiredField>
  );
});

const styles = StyleSheet.create({
  loose: { gap: 10 },
});
