import { useEffect, useEffectEvent } from 'react';
import { usePoll } from '../requests/Poll';
import { PageFailure } from '../ui/layers/PageFailure';

/** Also the pause between two loads of a page that fails though its server answers. */
const FIRST_WAIT_MS = 3000;

export const isReachable = (url: string) =>
  fetch(url, { method: 'HEAD', mode: 'no-cors', credentials: 'omit' }).then(
    () => true,
    () => false,
  );

interface Props {
  url: string;
  onRetry(): void;
}

/** Covers a page that didn't load, until its server can be reached again. */
export function LostPage({ url, onRetry }: Props) {
  const poll = usePoll();
  const retry = useEffectEvent(onRetry);

  useEffect(() => {
    poll.start({
      outlivesSession: true,
      async ask() {
        if (!(await isReachable(url))) throw 'Not reachable';
      },
      firstWaitMs: FIRST_WAIT_MS,
      onAnswer() {
        retry();
        return 'done';
      },
    });
  }, [poll, url]);
  return <PageFailure onRetry={onRetry} />;
}
