/** Tells a list where it stands. */
export type TellOffset = (scroller: unknown) => void;
