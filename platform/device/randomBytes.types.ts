/** Bytes that nobody can predict. */
export type RandomBytes = (count: number) => Uint8Array;
