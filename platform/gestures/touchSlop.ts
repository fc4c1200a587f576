/*
 * Passes the reach on unchanged, as React Native itself understands `hitSlop`.
 */
import type { TouchSlop } from './touchSlop.types';

export const touchSlop: TouchSlop = (reach) => ({ hitSlop: reach });
