/** One text that goes with her to her next phone. */
export interface TravellingText {
  read(): string | null;
  /** Null takes it away. */
  write(text: string | null): void;
}
