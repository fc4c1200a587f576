import isEqual from 'lodash/isEqual';
import pick from 'lodash/pick';
import pickBy from 'lodash/pickBy';
import xor from 'lodash/xor';
import { makeAutoObservable } from 'mobx';
import type { Maybe } from '@/stores/records';
import { isSatisfied } from '../ratingRules';
import type { RatedTote } from '../records';

/** `other` only brings the text box. */
export const TOTE_RATING_REASONS = [
  { text: '尺码不合身', value: 'didnt_fit' },
  { text: '商品质量不满意', value: 'wasnt_customized' },
  { text: '不是我的风格', value: 'wrong_style' },
  { text: '很难搭配', value: 'difficult_match' },
  { text: '物流太慢', value: 'arrived_slowly' },
  { text: '其他', value: 'other' },
] as const;

type Reason = (typeof TOTE_RATING_REASONS)[number]['value'];
type Flag = Exclude<Reason, 'other'>;

const FLAGS = TOTE_RATING_REASONS.map(({ value }) => value).filter((value) => value !== 'other');

/** What she says of a whole tote. */
export class ToteVerdict {
  rating = 0;
  chosen: Reason[] = [];
  reason = '';

  constructor() {
    makeAutoObservable(this, { reason: false }, { autoBind: true });
  }

  /** An earlier rating's reasons, unless she has begun anew meanwhile. */
  preselect(stored: Maybe<Partial<RatedTote['tote_rating']>>) {
    if (!stored || this.rating) return;
    this.reason = stored.reason ?? '';
    this.chosen = FLAGS.filter((flag) => stored[flag]);
    if (this.reason) this.chosen.push('other');
  }

  rate(stars: number) {
    this.rating = stars;
    if (!isSatisfied(stars)) return;
    this.chosen = [];
    this.reason = '';
  }

  toggle(reason: Reason) {
    this.chosen = xor(this.chosen, [reason]);
  }

  write(text: string) {
    this.reason = text;
  }

  findProblem(): string | null {
    if (!this.rating) return '请先评价衣箱';
    const hasReason = this.reason || FLAGS.some((flag) => this.chosen.includes(flag));
    return isSatisfied(this.rating) || hasReason ? null : '请告诉我们是对哪方面不满意';
  }

  toInput() {
    const flags = Object.fromEntries(FLAGS.map((flag) => [flag, this.chosen.includes(flag)]));
    const reason = this.chosen.includes('other') ? this.reason : '';
    return { rating: this.rating, ...(flags as Record<Flag, boolean>), reason };
  }

  /** Whether the service holds just this. A record may say null for false and for no text. */
  isStored(stored: Maybe<Partial<RatedTote['tote_rating']>>): boolean {
    const input = this.toInput();
    return isEqual(pickBy(input), pickBy(pick(stored, Object.keys(input))));
  }
}
