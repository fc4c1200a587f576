import type { Insets } from 'react-native';

/**
 * Props that make a control answer touches this far around it, without moving anything:
 * `<Touchable {...touchSlop(10)}>`. Use it instead of `hitSlop`, which a browser ignores.
 */
export type TouchSlop = (reach: number | Insets) => { hitSlop?: number | Insets };
