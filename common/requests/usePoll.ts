import { useEffect, useState } from 'react';
import { Poll } from './Poll';

/** A poll that stops when this view goes. */
export function usePoll(): Poll {
  const [poll] = useState(() => new Poll());
  useEffect(() => () => poll.stop(), [poll]);
  return poll;
}
