/** For a question that she may ask again before it is answered: only the latest answer counts. */
export class LatestAnswer {
  private latest?: Promise<unknown>;

  /** Settles as the request does, and never once another has been asked. */
  of<Data>(request: Promise<Data>): Promise<Data> {
    this.latest = request;
    return new Promise((resolve, reject) => {
      request.then(
        (data) => this.latest === request && resolve(data),
        (failure) => this.latest === request && reject(failure),
      );
    });
  }

  /** What is under way doesn't count either. */
  drop(): void {
    this.latest = undefined;
  }
}
