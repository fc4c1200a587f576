import type { AnalyticsProperties } from '@/platform/sdk/analytics';
import { standIns } from '@/platform/sdk/standIns';

type SentEvent = [id: string, properties?: AnalyticsProperties];

/** For tests: the events that the analytics stand-in has received. */
export const sentEvents = () =>
  standIns.calls.filter(({ method }) => method === 'track').map(({ args }) => args as SentEvent);
