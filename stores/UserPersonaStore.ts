import { defineStore } from './defineStore';
import type { Maybe, Me, Member } from './records';

export type Portrait = Member<Me, 'portrait'>;
export type PortraitStyle = Member<Me, 'customer_portrait_styles'>;

/** A chosen option, or a typed answer, which has only `content`. */
export interface PortraitAnswer {
  portrait_question_id: string | number;
  portrait_option_id?: string | number | null;
  content?: string | null;
}

/** By the `key` of the question. */
export type PortraitAnswers = Record<string, PortraitAnswer | PortraitAnswer[]>;

/** The customer's persona ("portrait"), which a visitor has before she signs in. */
export class UserPersonaStore {
  /** A visitor's answers, kept until the server knows her. */
  portraitAnswers: PortraitAnswers | null = null;
  portrait: Portrait | null = null;
  /** Her favourite styles. */
  customerPortraitStyles: PortraitStyle[] = [];
  /** The collections whose survey card she has answered. */
  showedQuestionIds: (string | number)[] = [];

  constructor() {
    defineStore<UserPersonaStore>(this, {
      saved: {
        portraitAnswers: 'whole',
        portrait: 'whole',
        customerPortraitStyles: 'list',
        showedQuestionIds: 'list',
      },
    });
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
