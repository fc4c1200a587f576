type Target = { offset: number; animated?: boolean };

export interface ListScroller {
  scrollToOffset(target: Target): void;
}

/**
 * A browser doesn't scroll a list whose screen is covered, and shows it again where it stood. So a
 * jump is kept until the list has been seen to move.
 */
export class KeptJump {
  private offset: number | null = null;
  private isCovered = false;

  constructor(private readonly scroll: ListScroller['scrollToOffset']) {}

  scrollToOffset(target: Target) {
    this.offset = target.offset;
    this.scroll(target);
  }

  laidOut(visibleLength: number) {
    if (this.isCovered && visibleLength > 0 && this.offset !== null) {
      this.scroll({ offset: this.offset, animated: false });
    }
    this.isCovered = visibleLength === 0;
  }

  /** False for the browser's return to the old place, which comes before the list's layout. */
  acceptsScroll() {
    if (!this.isCovered) this.offset = null;
    return !this.isCovered;
  }
}
