import { networkActivity } from '@/api/networkActivity';
import { Poll } from './Poll';

const GIVE_UP_AFTER_MS = 20_000;

/** Asks the service until it answers. Undefined: in all this time it hasn't. */
export function findOut<Answer>(question: () => Promise<Answer>): Promise<Answer | undefined> {
  const poll = new Poll();
  const found = new Promise<Answer | undefined>((resolve) => {
    const timer = setTimeout(() => {
      poll.stop();
      resolve(undefined);
    }, GIVE_UP_AFTER_MS);
    poll.start({
      // Whoever waits has to hear an end, also after a sign-out.
      outlivesSession: true,
      ask: question,
      onAnswer(answer) {
        clearTimeout(timer);
        resolve(answer);
        return 'done';
      },
    });
  });
  return networkActivity.follow(found);
}
