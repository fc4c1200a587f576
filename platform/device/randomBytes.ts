/*
 * Lets expo-crypto fill a fresh array of `count` bytes and returns that same array.
 */
import { getRandomValues } from 'expo-crypto';
import type { RandomBytes } from './randomBytes.types';

export const randomBytes: RandomBytes = (count) => getRandomValues(new Uint8Array(count));
