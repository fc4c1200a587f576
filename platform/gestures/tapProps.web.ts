/*
 * Passes `onPress` straight on, without a retention offset or a check of the finger's way.
 */
import type { GetTapProps } from './tapProps.types';

export const tapProps: GetTapProps = (onPress) => ({ onPress });
