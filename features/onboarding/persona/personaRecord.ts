import type { PORTRAIT_PAGE } from '@/api/groups/userPersona';
import type { PortraitAnswer } from '@/stores/customer/UserPersonaStore';
import type { Answer } from '@/stores/records';
import type { PortraitOption, PortraitQuestion } from '../kit/styles/toggleOption';

export type { PortraitOption, PortraitQuestion };
export type PersonaPage = Answer<typeof PORTRAIT_PAGE, 'portrait_pages_v2'>;

/** Her answers so far. It is saved on the device under these names. */
export type PersonaRecord = {
  userFavoriteStyle?: PortraitAnswer[];
  userAge?: PortraitAnswer;
  marriage?: PortraitAnswer;
  occasion?: (PortraitAnswer & Pick<PortraitQuestion, 'key'>)[];
  dressCodeForWork?: PortraitAnswer;
  /** Top, dress, and for a large size her height with her weight, and her bust. */
  userSize?: PortraitAnswer[];
  dailyMoments?: (PortraitAnswer & Pick<PortraitQuestion, 'sensor_event_key'>)[];
  source?: PortraitAnswer[];
  appMedium?: PortraitAnswer[];
};

export interface PersonaPageProps {
  page: PersonaPage;
  isInView: boolean;
  /** Hands over the page's answers and moves on. */
  onNext(answers: PersonaRecord): void;
}

export const toEntry = (question: PortraitQuestion | undefined, option: PortraitOption) => ({
  portrait_question_id: question?.id ?? '',
  portrait_option_id: option.id,
  content: option.content,
});

/** It replaces the earlier answer to its question, and comes last. */
export const withEntry = <Entry extends PortraitAnswer>(
  entries: readonly Entry[],
  entry: Entry,
) => [...entries.filter((old) => old.portrait_question_id !== entry.portrait_question_id), entry];

export const entryOf = (entries: readonly PortraitAnswer[], question: PortraitQuestion) =>
  entries.find(({ portrait_question_id }) => portrait_question_id === question.id);

export const contentsOf = (entries: readonly PortraitAnswer[] = []) =>
  entries.flatMap(({ content }) => content ?? []);
