import type { AnalyticsProperties } from '@/platform/sdk/analytics';
import type { Questions } from '../kit/questionDocument';

/** What the flow hands to each of its steps. */
export interface StepProps {
  questions: Questions;
  /** Counts from 1. */
  position: number;
  /** To be called once the step's answers are saved, with what they add to her analytics profile. */
  next(properties?: AnalyticsProperties): void;
  /** The answers couldn't be saved. She has read why. */
  onFailure(): void;
  /** The first step has none. */
  previous?(): void;
}
