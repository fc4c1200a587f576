import { useEffect, useState } from 'react';
import { useLatest } from '../useLatest';

const PAUSES_MS = [1000, 2000, 4000, 8000, 16_000] as const;
/** Pictures mostly fail together, and would block a weak line again if all came back at once. */
const SPREAD_MS = 2000;

const failed = new Set<PictureRetries>();

/** She is back in the app or online: what has failed gets new tries. */
export function retryPictures() {
  for (const picture of failed) picture.startAnew();
}

/** A wrong address looks like a lost line, so the tries end until she returns. */
class PictureRetries {
  private tries = 0;
  private isUnderWay = false;
  private timer?: ReturnType<typeof setTimeout>;

  constructor(private readonly load: () => void) {}

  hasFailed() {
    failed.add(this);
    this.isUnderWay = false;
    const pause = PAUSES_MS[this.tries++];
    if (pause) this.loadAfter(pause);
  }

  /** A try under way began on the lost line, and may still fail. */
  startAnew() {
    this.tries = 0;
    if (!this.isUnderWay) this.loadAfter(0);
  }

  end() {
    this.tries = 0;
    this.isUnderWay = false;
    clearTimeout(this.timer);
    failed.delete(this);
  }

  private loadAfter(ms: number) {
    clearTimeout(this.timer);
    const retry = () => {
      this.isUnderWay = true;
      this.load();
    };
    this.timer = setTimeout(retry, ms + Math.random() * SPREAD_MS);
  }
}

/** The phones' picture views load once. `load` is called for each further try. */
export function usePictureRetries(source: string | number, load: () => void) {
  const latest = useLatest(load);
  const [retries] = useState(() => new PictureRetries(() => latest.current()));
  useEffect(() => () => retries.end(), [retries, source]);
  return retries;
}
