/*
 * Ends a collection's list with one of three things, tried in order: an opinion given earlier,
 * once there are no more products; the survey, while it is due and there are products; otherwise
 * the common list footer. Answering the survey records the opinion and then resumes the paging
 * that the survey had held back.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PagedLoader } from '@/common/paging/PagedLoader';
import { ListFooter } from '@/common/products/list/ListStates';
import { colors, fontSize, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import type { CollectionParams } from './CollectionParams';
import { answerSurvey, isSurveyDue } from './collectionRules';

const LIKED = require('@/assets/images/evaluation/like_selected.svg');
const SO_SO = require('@/assets/images/evaluation/so_so.svg');

interface Props {
  params: CollectionParams;
  list: Pick<PagedLoader<unknown>, 'items' | 'page' | 'isMore' | 'filtersRefresh' | 'loadMore'>;
}

/** Her earlier opinion, the survey, or the usual end of a list. */
export const CollectionFooter = observer(({ params, list }: Props) => {
  // Setting this draws the footer again after an answer and makes it keep the survey's room. It
  // belongs to this visit only, and so is false again after a remount.
  const [hasAnswered, setHasAnswered] = useState(false);
  const opinion = params.collection.customer_ensemble;

  function answer(likesIt: boolean) {
    // A second tap finds the survey no longer due and is ignored, so one survey isn't answered
    // twice.
    if (!isSurveyDue(params)) return;
    // This has to come before loadMore, because the screen refuses further pages as long as the
    // survey is due.
    answerSurvey(params.collection, likesIt);
    setHasAnswered(true);
    // The list has reported its end already, and won't do so again.
    list.loadMore();
  }

  // Comes before the survey check, so a known opinion wins at the end of the list. While more
  // pages remain, it is held back.
  if (opinion?.like_text && !list.isMore) {
    return (
      <View style={[styles.row, styles.opinion]}>
        <AppImage source={opinion.like_state === 'liked' ? LIKED : SO_SO} style={styles.icon} />
        <Text style={styles.opinionText}>{opinion.like_text}</Text>
      </View>
    );
  }
  // An empty list gets no survey, as there is nothing to judge yet.
  if (isSurveyDue(params) && list.items.length > 0) return <Survey onAnswer={answer} />;
  // It keeps the survey's room until page 2 has come, so that the list doesn't jump.
  return <ListFooter list={list} style={hasAnswered && list.page <= 2 && styles.surveysRoom} />;
});

function Survey({ onAnswer }: { onAnswer(likesIt: boolean): void }) {
  // The title serves as both the visible text and the accessibility label, and likesIt picks the
  // icon as well as the answer.
  const button = (likesIt: boolean, title: string) => (
    <Touchable
      aria-label={title}
      style={[styles.row, styles.button]}
      onPress={() => onAnswer(likesIt)}
    >
      <AppImage source={likesIt ? LIKED : SO_SO} style={styles.icon} />
      <Text style={styles.buttonText}>{title}</Text>
    </Touchable>
  );
  return (
    <AppImage
      source={require('@/assets/images/evaluation/survey.webp')}
      description="喜欢这些推荐吗？"
      style={styles.survey}
    >
      <View style={styles.buttons}>
        {button(true, '喜欢，继续查看')}
        {button(false, '一般，换些推荐')}
      </View>
    </AppImage>
  );
}

/**
 * surveysRoom is the survey's height plus its top margin, 320 + 10 = 330. Change them together, or
 * the list jumps after an answer.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  icon: { width: 26, height: 26 },
  opinion: { paddingVertical: 36, paddingHorizontal: space.medium },
  opinionText: { flexShrink: 1, fontSize: fontSize.body, color: colors.textSoft },
  survey: { height: scaleSize(320), marginTop: scaleSize(10) },
  surveysRoom: { height: scaleSize(330) },
  buttons: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: scaleSize(44),
    flexDirection: 'row',
    justifyContent: 'space-evenly',
  },
  button: {
    width: scaleSize(166),
    height: scaleSize(44),
    borderRadius: scaleSize(22),
    borderWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  buttonText: { fontSize: fontSize.body, color: colors.text },
});
