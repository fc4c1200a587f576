import clamp from 'lodash/clamp';
import range from 'lodash/range';
import type { PersonalRecommend, PersonalRecommendItem } from '@/stores/catalogue/RecommendStore';
import type { Maybe } from '@/stores/records';

export type LikeAnswer = 'liked' | 'disliked';
export type Kind = PersonalRecommendItem['kind'];

/** Her latest answers of one kind in a row. */
export interface Streak {
  answer: LikeAnswer;
  length: number;
}

const CELEBRATED_LENGTH = 3;

export const extendStreak = (streak: Streak | null, answer: LikeAnswer): Streak => ({
  answer,
  length: streak?.answer === answer ? streak.length + 1 : 1,
});

export const isCelebrated = ({ length }: Streak) => length >= CELEBRATED_LENGTH;

/** How much of each of the five stars is filled, from 0 to 1. */
export const getStarFills = (stars: Maybe<number>) =>
  range(5).map((place) => clamp((stars ?? 0) - place, 0, 1));

// The service spells it so.
export const isFinished = ({ browse_state }: PersonalRecommend) => browse_state === 'finshied';

export const getLikedItems = (items: readonly PersonalRecommendItem[]) =>
  items.filter(({ like_status }) => like_status === 'liked');
