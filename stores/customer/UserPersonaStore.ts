import { defineStore } from '../defineStore';
import type { Maybe, Me, Member } from '../records';

export type Portrait = Member<Me, 'portrait'>;
type PortraitStyle = Member<Me, 'customer_portrait_styles'>;

/** A chosen option, or a typed answer, which has only `content`. */
export interface PortraitAnswer {
  portrait_question_id: string | number;
  portrait_option_id?: string | number | null;
  content?: string | null;
}

/** By the `key` of the question. */
type PortraitAnswers = Record<string, Maybe<PortraitAnswer | Maybe<PortraitAnswer>[]>>;

/** An answer as the server takes it. */
interface PortraitResult {
  portrait_question_id: number;
  portrait_option_id?: number;
  content?: string | null;
}

const toInteger = (id: string | number) => Number.parseInt(String(id), 10);

function toResult(answer: PortraitAnswer): PortraitResult {
  const portrait_question_id = toInteger(answer.portrait_question_id);
  return answer.portrait_option_id
    ? { portrait_question_id, portrait_option_id: toInteger(answer.portrait_option_id) }
    : { portrait_question_id, content: answer.content };
}

export const toResults = (answers: PortraitAnswers | null): PortraitResult[] =>
  Object.values(answers ?? {})
    .flat()
    .flatMap((answer) => (answer ? toResult(answer) : []));

/** The customer's persona ("portrait"), which a visitor has before she signs in. */
export class UserPersonaStore {
  /** A visitor's answers, kept until the server knows her. */
  portraitAnswers: PortraitAnswers | null = null;
  /** Those that the server has yet to accept, whoever she is. */
  unsavedAnswers: PortraitAnswers | null = null;
  portrait: Portrait | null = null;
  /** She has skipped the questions since the app started. */
  isSkipped = false;
  /** Her favourite styles. */
  customerPortraitStyles: PortraitStyle[] = [];
  /** The collections whose survey card she has answered. */
  showedQuestionIds: (string | number)[] = [];

  constructor() {
    defineStore<UserPersonaStore>(this, {
      changeInside: ['showedQuestionIds'],
      saved: {
        key: 'userPersonaStore',
        fields: {
          portraitAnswers: 'wholeWithGaps',
          unsavedAnswers: 'wholeWithGaps',
          portrait: 'whole',
          customerPortraitStyles: 'list',
          showedQuestionIds: 'list',
        },
      },
    });
  }

  get reportAnswers(): PortraitResult[] {
    return toResults(this.portraitAnswers);
  }

  updateShowedQuestionIds(id: string | number): void {
    this.showedQuestionIds.push(id);
  }

  updatePortrait(portrait: Maybe<Portrait>): void {
    this.portrait = portrait ? { ...portrait } : null;
  }

  updatePortraitAnswers(answers: Maybe<PortraitAnswers>): void {
    this.portraitAnswers = answers ? { ...answers } : null;
  }

  updateCustomerPortraitStyles(styles: Maybe<PortraitStyle[]>): void {
    this.customerPortraitStyles = styles ?? [];
  }
}
