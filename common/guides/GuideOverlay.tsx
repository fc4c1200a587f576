import { useEffect, useLayoutEffect, useState } from 'react';
import { useCloseModal } from '../ui/layers/useCloseModal';
import type { GuideKind } from './GUIDES';
import { getSteps } from './getSteps';
import { Spotlight } from './Spotlight';

interface Props {
  column: GuideKind;
  /** Runs when the overlay goes, whatever removed it. */
  onFinishedGuide?: () => void;
  /** Runs when she has tapped the last step away. */
  onRead?: () => void;
}

/** A first-use guide for the modal layer: each tap goes a step on, the last one closes it. */
export function GuideOverlay({ column, onFinishedGuide, onRead }: Props) {
  const [index, setIndex] = useState(0);
  const close = useCloseModal();
  const [steps] = useState(() => getSteps(column));
  const step = steps[index];

  useEffect(() => () => onFinishedGuide?.(), [onFinishedGuide]);

  // Without a step there is nothing to tap, and so no way out of the modal.
  useLayoutEffect(() => {
    if (!step) close();
  }, [step, close]);

  if (!step) return null;
  const isLast = index === steps.length - 1;
  return <Spotlight step={step} onPress={() => (isLast ? close(onRead) : setIndex(index + 1))} />;
}
