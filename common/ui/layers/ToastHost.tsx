import { useEffect, useEffectEvent, useState } from 'react';
import type { ToastMessage } from '@/stores/app/ToastStyles';
import { ToastItem } from './ToastItem';

type Messages = ToastMessage | ToastMessage[] | null | undefined;

interface Props {
  /** Taken once, when it is a new object. Those of a list show one after the other. */
  message: Messages;
  /** Runs when no toast is left to show. */
  cleanToast: () => void;
  onShow?: (message: ToastMessage) => void;
  onHide?: (message: ToastMessage) => void;
  onPress?: (message: ToastMessage) => void;
}

interface Queued {
  id: number;
  message: ToastMessage;
}

let lastId = 0;

/** A new message ends the toast on screen, unless that says the same. */
function take(queue: Queued[], incoming: Messages): Queued[] {
  const messages = [incoming ?? []].flat();
  const [first] = messages;
  const [shown, ...waiting] = queue;
  if (!first || (shown && shown.message.text === first.text)) return queue;
  return [...waiting, ...messages.map((message) => ({ id: ++lastId, message }))];
}

export function ToastHost({ message, cleanToast, ...listeners }: Props) {
  const [queue, setQueue] = useState<Queued[]>([]);
  const [taken, setTaken] = useState<Messages>();
  if (message !== taken) {
    setTaken(message);
    setQueue(take(queue, message));
  }

  const isSpent = !!message && queue.length === 0;
  const onSpent = useEffectEvent(cleanToast);
  useEffect(() => {
    if (isSpent) onSpent();
  }, [isSpent]);

  const [shown] = queue;
  if (!shown) return null;
  const remove = () => setQueue((current) => current.filter(({ id }) => id !== shown.id));
  return <ToastItem key={shown.id} message={shown.message} onGone={remove} {...listeners} />;
}
