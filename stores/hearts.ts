import { answerAge } from '@/api/answerAge';
import { session } from './customer/session';
import type { Maybe } from './records';

/** When the service took her last tap on a heart: never, while that is still to come. */
const takenAt = new Map<string, number>();

/**
 * A heart is a garment in her closet, a post that she likes, or a member whom she follows. What an
 * answer says of it counts only if its request left after the service had taken her last tap: any
 * other would undo what she has tapped.
 */
export const hearts = {
  /** Names one, and her: of an earlier person nothing counts. */
  key: (kind: 'closet' | 'like' | 'follow', id: Maybe<string | number>) =>
    `${session.person} ${kind} ${id}`,

  begin: (key: string) => takenAt.set(key, Number.POSITIVE_INFINITY),
  end: (key: string) => takenAt.set(key, answerAge.next()),

  /** `answer` is a record with an age; see `answerAge`. */
  isKnownTo: (answer: object, key: string) =>
    (answerAge.of(answer) ?? Number.MAX_VALUE) > (takenAt.get(key) ?? 0),
};
