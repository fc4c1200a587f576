export interface NativeAlert {
  /** The text with one button, "关闭", above everything else. */
  show(text: string): void;
}
