/*
 * Lays out one page of the questionnaire: a bubble with its title, a card with its questions and a
 * bar with the buttons. Each question gets the view for its type, and all of them work on the same
 * `QuestionnaireAnswers`. The page doesn't decide where to go: it shows what is still empty and
 * leaves the step to `onNext` and `onSkip`. What it asks for, photos or a date, changes the bar at
 * the bottom.
 */
import { observer } from 'mobx-react';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Sender } from '@/common/requests/Sender';
import { colors, fontSize, radius, space } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { BottomBar } from '@/common/ui/edges/BottomBar';
import { FormFields } from '@/common/ui/edges/FormFields';
import { type Form, FormScrollView } from '@/common/ui/edges/FormScrollView';
import { RequiredField } from '@/common/ui/edges/RequiredField';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import type { Maybe } from '@/stores/records';
import { RecommendChatBubble } from '../../RecommendChatBubble';
import type { QuestionnaireAnswers } from './QuestionnaireAnswers';
import { groupQuestions, type QuestionPage } from './questionRules';
import { RecommendCalendarQuestion } from './RecommendCalendarQuestion';
import { RecommendOptionQuestion } from './RecommendOptionQuestion';
import { RecommendPhotoQuestion } from './RecommendPhotoQuestion';

interface Props {
  page: QuestionPage;
  answers: QuestionnaireAnswers;
  recommender_image: Maybe<string>;
  sender: Sender;
  onNext(): void;
  onSkip(): void;
}

/**
 * The coloured band is this much longer at the bottom, and the card is pulled up by as much, so
 * that the card begins on the band without covering the bubble.
 */
const OVERLAP = 50;

/**
 * A type that is neither a calendar nor an image, or is missing, falls to the options. The views
 * are fixed components from the modules, so React keeps their state, such as the month on view,
 * from one drawing to the next.
 */
function questionViewOf(type: Maybe<string>) {
  if (type === 'calendar') return RecommendCalendarQuestion;
  return type === 'image' ? RecommendPhotoQuestion : RecommendOptionQuestion;
}

export const RecommendQuestionPage = observer((props: Props) => {
  // What remains in `shared` is `answers` and `recommender_image`, which go to each question's
  // view. A new prop of the page would end up there too unless it is taken out here.
  const { page, sender, onNext, onSkip, ...shared } = props;
  const form = useRef<Form>(null);
  const questions = page.mvp_questions ?? [];
  const holds = (type: string) => questions.some(({ q_type }) => q_type === type);
  // A page with both a date and photos counts as a photo page: it can be skipped, shows no tip,
  // and its button says 下一步 rather than 提交.
  const asksForDate = holds('calendar') && !holds('image');

  // Both steps run on every press. The first only points out the empty field and doesn't hold back
  // the second.
  const next = () => {
    // As long as there is one, `onNext` refuses the page.
    form.current?.showEmptyField();
    onNext();
  };

  return (
    <View style={styles.page}>
      <FormScrollView ref={form} bounces={false} showsVerticalScrollIndicator={false}>
        <View style={styles.band}>
          <RecommendChatBubble content={page.title} recommender_image={shared.recommender_image} />
        </View>
        <FormFields sender={sender} style={styles.card}>
          {groupQuestions(questions).map((entry, place) => {
            // The entry brings `question` and `hidesText`. Only the view for options uses the
            // latter.
            const QuestionView = questionViewOf(entry.question.q_type);
            return (
              <RequiredField key={place} isEmpty={shared.answers.isMissing(entry.question)}>
                <QuestionView {...entry} {...shared} />
              </RequiredField>
            );
          })}
        </FormFields>
      </FormScrollView>
      <BottomBar style={styles.footer}>
        {holds('image') && (
          <Touchable disabled={sender.isBusy} style={styles.skip} onPress={onSkip}>
            <Text style={styles.skipTitle}>{'跳过 '}</Text>
            <Icon name="arrow-forward" size={14} color={colors.textSoft} />
          </Touchable>
        )}
        {asksForDate && <Text style={styles.tip}>搭配师至少需要24小时来完成推荐</Text>}
        <Button title={asksForDate ? '提交' : '下一步'} isBold sender={sender} onPress={next} />
      </BottomBar>
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.wash },
  band: {
    minHeight: 106,
    paddingTop: space.small,
    paddingBottom: OVERLAP,
    backgroundColor: colors.accent,
  },
  card: {
    gap: space.large,
    margin: 10,
    marginTop: -OVERLAP,
    paddingHorizontal: 14,
    paddingVertical: 20,
    borderRadius: radius.large,
    backgroundColor: colors.white,
  },
  footer: { paddingHorizontal: space.medium, paddingVertical: 10, backgroundColor: colors.white },
  skip: {
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: space.large,
    paddingTop: 6,
    paddingBottom: space.medium,
  },
  skipTitle: { fontSize: fontSize.body, color: colors.textSoft },
  tip: { marginBottom: 10, fontSize: fontSize.small, textAlign: 'center', color: colors.textFaint },
});
