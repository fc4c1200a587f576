import type { Answer } from '../../core/Answer';
import { laterPersonaPages } from '../onboarding/personaQuestions';
import { favouriteStyles, unsureOption } from './favouriteStyles';

export interface PortraitResult {
  portrait_question_id?: number | null;
  portrait_option_id?: number | null;
  content?: string | null;
}

const stylePage: Answer<'PortraitPage'> = {
  id: '1',
  title: '你喜欢什么风格？',
  page_no: 1,
  portrait_questions: [
    {
      id: '1',
      key: 'userFavoriteStyle',
      sensor_event_key: 'user_favorite_style',
      content: '你喜欢什么风格？',
      max_optional_count: 2,
      portrait_options: [...favouriteStyles, unsureOption],
    },
  ],
};

export const personaPages = [stylePage, ...laterPersonaPages];

/** The options that she chose in a question of this page, in her order. */
export function chosenOn(pageNo: number, answers: readonly PortraitResult[], place = 0) {
  const page = personaPages.find(({ page_no }) => page_no === pageNo);
  const question = page?.portrait_questions?.[place];
  return answers
    .filter(({ portrait_question_id }) => String(portrait_question_id) === question?.id)
    .flatMap(
      ({ portrait_option_id }) =>
        question?.portrait_options?.find(({ id }) => id === String(portrait_option_id)) ?? [],
    );
}

/** "我不确定" is no style. */
export const stylesIn = (answers: readonly PortraitResult[]) =>
  chosenOn(1, answers).flatMap(({ id }) => favouriteStyles.find((style) => style.id === id) ?? []);
