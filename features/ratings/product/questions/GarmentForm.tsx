import { observer } from 'mobx-react';
import { RequiredField } from '@/common/ui/edges/RequiredField';
import { CountedTextInput } from '@/common/ui/text/CountedTextInput';
import { findQuestion, findSet } from '../../ratingRules';
import type { GarmentVerdict } from '../GarmentVerdict';
import { ItemHeader } from '../ItemHeader';
import { FitContainer } from './FitContainer';
import { RatingQuestionRow } from './RatingQuestionRow';
import { AspectQuestion, ScoreQuestion } from './ScoreQuestion';

export const GarmentForm = observer(({ verdict }: { verdict: GarmentVerdict }) => {
  const worn = findQuestion(findSet(verdict.item.rating_question_sets, 'worn_times'), 'worn_times');
  return (
    <>
      <ItemHeader item={verdict.item}>
        <RequiredField isEmpty={verdict.owes.wornTimes}>
          <RatingQuestionRow
            options={worn?.options}
            value={verdict.wornTimes}
            onPress={(value) => {
              verdict.wornTimes = value;
            }}
          />
        </RequiredField>
      </ItemHeader>
      <FitContainer verdict={verdict} />
      <AspectQuestion aspect="style" verdict={verdict} />
      <AspectQuestion aspect="quality" verdict={verdict} />
      <ScoreQuestion
        title="品质感"
        isEmpty={verdict.owes.expensiveness}
        onRate={(score) => {
          verdict.expensiveness = score;
        }}
      />
      <CountedTextInput
        maxLength={300}
        height={112}
        placeholder="其他评价请留言"
        onChangeText={(text) => {
          verdict.comment = text;
        }}
      />
    </>
  );
});
