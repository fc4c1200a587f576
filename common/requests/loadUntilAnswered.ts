import { Poll } from './Poll';
import { watchRenewal } from './watchRenewal';
import { watchSession } from './watchSession';

interface Round {
  isSameSession(): boolean;
  /** Something has changed since the request left, or none has left yet. */
  isOutdated: boolean;
  end: Promise<void>;
}

/** What is asked until it has come: for a view see `useLoad`, for a store `loadUntilAnswered`. */
export class Load {
  private readonly poll = new Poll();
  /** Under way. Between a failure and the next attempt there is none. */
  private round?: Round;
  private request?: () => Promise<unknown>;

  start(request: () => Promise<unknown>): Promise<void> {
    this.request = request;
    if (this.round?.isSameSession()) this.round.isOutdated = true;
    else {
      const ask = () => this.play(request);
      this.poll.start({ ask, onAnswer: () => 'done' });
    }
    return this.round?.end ?? Promise.resolve();
  }

  /** What has been asked may have another answer by now. */
  renew = () => {
    if (this.request) this.start(this.request);
  };

  stop(): void {
    this.poll.stop();
  }

  private play(request: () => Promise<unknown>): Promise<void> {
    const round: Round = {
      isSameSession: watchSession(),
      isOutdated: true,
      end: Promise.resolve(),
    };
    const askWhileOutdated = async () => {
      try {
        while (round.isOutdated && round.isSameSession()) {
          // What else is stated at this moment needs no request of its own.
          await null;
          round.isOutdated = false;
          await request();
        }
      } finally {
        if (this.round === round) this.round = undefined;
      }
    };
    this.round = round;
    const answered = askWhileOutdated();
    round.end = answered.catch(() => {});
    return answered;
  }
}

const loads = new Map<string, Load>();

/**
 * For what lies in a store: asks until it has come, ever less often, whatever screen is open. A
 * promise that rejects counts as unanswered, and a sign-out ends it all. Calls made together send
 * one request; those made while it is out, one more after it. The returned promise ends with that
 * round, answered or not.
 */
export function loadUntilAnswered(key: string, request: () => Promise<unknown>): Promise<void> {
  let load = loads.get(key);
  if (!load) {
    load = new Load();
    loads.set(key, load);
    watchRenewal(load.renew);
  }
  return load.start(request);
}
