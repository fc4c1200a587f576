import { runInAction } from 'mobx';
import { callSafely, NETWORK_MESSAGE } from '@/api/failures';
import { hearts } from '@/stores/hearts';
import { Poll } from './Poll';

interface Tap<Answer> {
  /** What she wants. */
  isOn: boolean;
  /** Draws the heart so on every screen. It may look so already. */
  show(isOn: boolean): void;
  /** Tells the service what she wants. Does no harm twice, and rejects unless it was taken. */
  send(): Promise<Answer>;
  onTaken?(answer: Answer): void;
}

const WAIT_MS = 60_000;
const RETRY_MS = 3000;
/** Her tap outlives a minute without a network. */
const MOST_FAILURES = 20;

/** The hearts that await an answer, each with her latest tap. */
const underWay = new Map<string, { last: Tap<unknown> }>();

/**
 * Every heart shows her tap at once, and her last tap wins: one request leaves at a time, until the
 * service holds what she wants. Where an answer is lost, she is asked nothing: the same is sent again.
 * Only after a refusal or a long silence the heart goes back, which is all the message she needs.
 */
export function tapHeart<Answer>(key: string, tap: Tap<Answer>): void {
  tap.show(tap.isOn);
  const earlier = underWay.get(key);
  if (earlier) {
    earlier.last = tap;
    return;
  }

  const taps = { last: tap as Tap<unknown> };
  let sent = taps.last;
  let held = !tap.isOn;
  let failures = 0;
  underWay.set(key, taps);
  hearts.begin(key);

  function end() {
    underWay.delete(key);
    hearts.end(key);
    return 'done' as const;
  }

  new Poll().start({
    waitMs: 0,
    waitAfterFailureMs: RETRY_MS,
    ask() {
      sent = taps.last;
      return inTime(sent.send());
    },
    onAnswer(answer) {
      held = sent.isOn;
      failures = 0;
      const isOvertaken = taps.last.isOn !== held;
      runInAction(() => {
        callSafely(() => sent.onTaken?.(answer));
        if (isOvertaken) taps.last.show(!held);
      });
      return isOvertaken ? 'again' : end();
    },
    onFailure(message) {
      failures += 1;
      // The service may have taken it all the same.
      if (message === NETWORK_MESSAGE && failures < MOST_FAILURES) return 'again';
      tap.show(held);
      return end();
    },
  });
}

/** A mutation has no time limit of its own. */
function inTime<Answer>(answer: Promise<Answer>): Promise<Answer> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(reject, WAIT_MS, NETWORK_MESSAGE);
    answer.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
