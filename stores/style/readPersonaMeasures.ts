import type { Maybe } from '../records';

export type SizeAnswers = readonly Maybe<{ content?: Maybe<string> }>[];

/** A visitor tells her height and weight in the third size question of the persona, as "160,50". */
export function readPersonaMeasures(answers: SizeAnswers) {
  const parts = answers[2]?.content?.split(',') ?? [];
  return parts.length >= 2 ? parts : [];
}
