/*
 * Keeps nothing in a browser: reads give null and writes are dropped.
 */
import type { TravellingText } from './travellingText.types';

export const travellingText: TravellingText = { read: () => null, write() {} };
