/*
 * Does nothing and never calls `onReveal`, whatever happens to the view.
 */
import type { UseReveal } from './useReveal.types';

export const useReveal: UseReveal = () => {};
