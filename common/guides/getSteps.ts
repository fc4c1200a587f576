import { GUIDES, type GuideKind, type GuideStep } from './GUIDES';
import { isThere } from './guideTargets';

/** What isn't on the screen isn't explained. */
export function getSteps(column: GuideKind) {
  const steps: readonly GuideStep[] = GUIDES[column] ?? [];
  return steps.filter(({ targets }) => isThere(targets));
}
