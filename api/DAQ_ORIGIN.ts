import { settings } from '@/platform/settings';

/** Where viewability reports go. */
export const DAQ_ORIGIN = settings.viewabilityOrigins[settings.environment];
