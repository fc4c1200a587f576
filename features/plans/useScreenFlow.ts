import { useEffect, useState } from 'react';
import { useAppReturn } from '@/common/useAppReturn';

interface Flow {
  /** The app is in the foreground again, perhaps from a payment app that gave no answer. */
  onAppReturn(): void;
  close(): void;
}

/** A payment's state machine, for the life of its screen. */
export function useScreenFlow<Own extends Flow>(make: () => Own): Own {
  const [flow] = useState(make);
  useAppReturn(() => flow.onAppReturn());
  useEffect(() => () => flow.close(), [flow]);
  return flow;
}
