import { useEffect, useState } from 'react';
import { Sender } from './Sender';

/** A sender for the life of this view. Read `isBusy` in an `observer`. */
export function useSender(): Sender {
  const [sender] = useState(() => new Sender());
  useEffect(() => {
    sender.isOpen = true;
    return () => {
      sender.isOpen = false;
    };
  }, [sender]);
  return sender;
}
