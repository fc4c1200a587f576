import { observer } from 'mobx-react';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { RatingStars } from '@/common/ui/buttons/RatingStars';
import { RequiredField } from '@/common/ui/edges/RequiredField';
import { Line } from '@/common/ui/Line';
import { Text } from '@/common/ui/text/Text';
import type { Maybe } from '@/stores/records';
import { look } from '../../parts/look';
import { findQuestion, findSet, isSatisfied } from '../../ratingRules';
import { ASPECTS, type Aspect } from '../ASPECTS';
import type { GarmentVerdict } from '../GarmentVerdict';
import { RatingQuestionRow, TITLE_WIDTH } from './RatingQuestionRow';

interface Props {
  title: Maybe<string>;
  isEmpty: boolean;
  onRate(score: number): void;
}

export function ScoreQuestion({ title, isEmpty, onRate, children }: PropsWithChildren<Props>) {
  return (
    <RequiredField
      isEmpty={isEmpty}
      role="group"
      aria-label={title ?? undefined}
      style={look.section}
    >
      <Line at="top" />
      <View style={look.row}>
        <Text style={[look.title, styles.title]}>{title}</Text>
        <RatingStars style={styles.stars} setRatingNum={onRate} />
      </View>
      {children}
    </RequiredField>
  );
}

/** Once it has stars, it asks for what she liked or disliked. */
export const AspectQuestion = observer(
  ({ aspect, verdict }: { aspect: Aspect; verdict: GarmentVerdict }) => {
    const { liked, disliked, likedKey, dislikedKey } = ASPECTS[aspect];
    const set = findSet(verdict.item.rating_question_sets, aspect);
    const dislikes = findQuestion(set, dislikedKey);
    if (!dislikes) return null;
    const answer = verdict[aspect];
    const isLiked = isSatisfied(answer.score);

    return (
      <ScoreQuestion title={dislikes.display} isEmpty={verdict.owes[aspect]} onRate={answer.rate}>
        {answer.score > 0 && (
          <>
            <Text style={look.note}>{isLiked ? liked : disliked}</Text>
            <RatingQuestionRow
              isSubQuestion
              options={(isLiked ? findQuestion(set, likedKey) : dislikes)?.options}
              value={answer.picked.slice()}
              onPress={answer.toggle}
            />
          </>
        )}
      </ScoreQuestion>
    );
  },
);

const styles = StyleSheet.create({
  title: { minWidth: TITLE_WIDTH - 7 },
  stars: { marginTop: 0, marginBottom: 0 },
});
