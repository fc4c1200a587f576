/**
 * The service counts its pages from the top of a list that grows shorter while she takes items out of
 * it. The next page by number would then leave out as many others as she has removed.
 */
export class PageNumbers<Data> {
  /** By how many pages the list has moved up. */
  private behind = 0;
  /** How many had gone when the latest answer was made. */
  private goneThen = 0;
  private pageSize = 1;

  /** Counts the shown items that she has taken out; with an answer, those that it knows of. */
  constructor(private readonly countGone: (answer?: Data) => number) {}

  /** What the service calls the list's next page. After removals it is one that she has seen. */
  numberOf(page: number): number {
    if (page === 1) return 1;
    const gone = Math.max(0, this.countGone() - this.goneThen);
    return Math.max(1, page - this.behind - Math.ceil(gone / this.pageSize));
  }

  /** The page has arrived, asked for by this number. `length` is what the list holds now. */
  accept(answer: Data, page: number, number: number, length: number): void {
    if (page === 1) this.pageSize = length || 1;
    this.behind = page - number;
    this.goneThen = this.countGone(answer);
  }
}
