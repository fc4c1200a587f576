/** Where a panel's content comes from. */
export const ANIMATION_TYPES = { SLIDE_UP: 0, SLIDE_DOWN: 1, SLIDE_LEFT: 2, FADE_OUT: 3 } as const;
