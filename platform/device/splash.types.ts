/** The picture that the native shell shows while the app loads. */
export interface Splash {
  /** Holds it beyond the first drawing, until `hide`. */
  keep(): void;
  hide(): void;
}
