import xor from 'lodash/xor';
import { makeAutoObservable } from 'mobx';
import { findQuestion, findSet, isSatisfied } from '../ratingRules';
import type { AskedItem } from '../records';
import { ASPECTS } from './ASPECTS';

/** Stars, with what she liked from four on and what she disliked below. */
class ScoredAnswer {
  score = 0;
  picked: string[] = [];

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get liked(): string[] {
    return isSatisfied(this.score) ? [...this.picked] : [];
  }

  get disliked(): string[] {
    return isSatisfied(this.score) ? [] : [...this.picked];
  }

  rate(score: number) {
    if (isSatisfied(score) !== isSatisfied(this.score)) this.picked = [];
    this.score = score;
  }

  toggle(value: string) {
    this.picked = xor(this.picked, [value]);
  }
}

/** What she says of one garment or accessory. */
export class GarmentVerdict {
  wornTimes = '';
  /** The chosen option's value: "true" where it fitted. */
  fit = '';
  /** By the key of a part's question, and `loose_reason`. */
  parts: Record<string, string> = {};
  readonly style = new ScoredAnswer();
  readonly quality = new ScoredAnswer();
  expensiveness = 0;
  comment = '';
  isSaved = false;

  constructor(readonly item: AskedItem) {
    makeAutoObservable(this, { item: false, comment: false }, { autoBind: true });
  }

  get isLooseAllOver(): boolean {
    return this.parts.bust === 'loose' && this.parts.waist === 'loose';
  }

  /** The answers that she owes yet: none that the service doesn't ask for. */
  get owes() {
    const lacks = (group: string, key: string, answer: unknown) =>
      !answer && !!findQuestion(findSet(this.item.rating_question_sets, group), key);
    const needsFit = !this.isAccessory && this.wornTimes !== 'never';
    return {
      wornTimes: lacks('worn_times', 'worn_times', this.wornTimes),
      fit: needsFit && lacks('size', 'fit', this.fit),
      style: lacks('style', ASPECTS.style.dislikedKey, this.style.score),
      quality: lacks('quality', ASPECTS.quality.dislikedKey, this.quality.score),
      expensiveness: !this.expensiveness,
    };
  }

  get isComplete(): boolean {
    return !Object.values(this.owes).includes(true);
  }

  private get isAccessory() {
    return !!this.item.product?.category?.accessory;
  }

  answerFit(value: string) {
    this.fit = value;
    if (value === 'true') this.parts = {};
  }

  answerPart(key: string, value: string) {
    this.parts[key] = value;
    if (!this.isLooseAllOver) delete this.parts.loose_reason;
  }

  toInput() {
    const { style, quality } = this;
    return {
      ...(!this.isAccessory && { ...this.parts, fit: this.fit ? this.fit === 'true' : null }),
      tote_product_id: this.item.id,
      worn_times: this.wornTimes || null,
      style_score: style.score || null,
      style_issues: style.disliked,
      liked_style: style.liked,
      quality_score: quality.score || null,
      quality_issues: quality.disliked,
      liked_quality: quality.liked,
      expensiveness_score: this.expensiveness,
      comment: this.comment,
    };
  }
}

/** The service answers by ascending id, whatever order was asked, and may leave some out. */
export const inAskedOrder = (ids: readonly number[], answered: readonly AskedItem[]) =>
  ids.flatMap((id) => answered.find((item) => item.id === Number(id)) ?? []);

/** Counts from 1, after those that she rated earlier. */
export const getPosition = (index: number, inRow: number, inTote: number) =>
  inTote - inRow + index + 1;
