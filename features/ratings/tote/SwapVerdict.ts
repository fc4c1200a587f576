import { makeAutoObservable } from 'mobx';
import { isSatisfied } from '../ratingRules';

const MOST_OPTIONS = 3;

/** What she says of choosing and ordering a tote. */
export class SwapVerdict {
  rating = 0;
  /** In the order in which she chose them. */
  options: string[] = [];
  text = '';

  constructor() {
    makeAutoObservable(this, { text: false }, { autoBind: true });
  }

  get asksForProblems(): boolean {
    return this.rating > 0 && !isSatisfied(this.rating);
  }

  rate(stars: number) {
    this.rating = stars;
    if (this.asksForProblems) return;
    this.options = [];
    this.text = '';
  }

  /** One too many takes the place of the last. */
  toggle(key: string) {
    this.options = this.options.includes(key)
      ? this.options.filter((chosen) => chosen !== key)
      : [...this.options.slice(0, MOST_OPTIONS - 1), key];
  }

  write(text: string) {
    this.text = text;
  }

  findProblem(): string | null {
    if (!this.rating) return '请选择选衣下单体验满意度';
    return this.asksForProblems && !this.options.length && !this.text
      ? '请选择选衣时遇到的问题'
      : null;
  }

  toInput() {
    return { rating_level: this.rating, options: [...this.options], user_custom: this.text };
  }
}
