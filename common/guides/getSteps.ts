/*
 * Narrows a guide to the steps whose targets are all mounted and labels their buttons.
 */
import { GUIDES, type GuideKind, type GuideStep } from './GUIDES';
import { isThere } from './guideTargets';

export type NamedStep = GuideStep & Required<Pick<GuideStep, 'action'>>;

/** What isn't on the screen isn't explained. */
export function getSteps(column: GuideKind): NamedStep[] {
  const all: readonly GuideStep[] = GUIDES[column] ?? [];
  const steps = all.filter(({ targets }) => isThere(targets));
  // The default comes before the spread, so a step's own action wins.
  return steps.map((step) => ({ action: step === steps.at(-1) ? '知道了' : '继续', ...step }));
}
