import { useEffect, useLayoutEffect, useState } from 'react';
import { useCloseModal } from '../ui/layers/useCloseModal';
import { GUIDES, type GuideKind, type GuideStep } from './GUIDES';
import { isShown } from './guideTargets';
import { Spotlight } from './Spotlight';

interface Props {
  column: GuideKind;
  /** Runs when the overlay goes, whatever removed it. */
  onFinishedGuide?: () => void;
}

/**
 * A first-use guide for the modal layer: each tap goes a step on, the last one closes it. What isn't
 * on the screen when it opens isn't explained.
 */
export function GuideOverlay({ column, onFinishedGuide }: Props) {
  const [index, setIndex] = useState(0);
  const close = useCloseModal();
  const [steps] = useState(() => {
    const all: readonly GuideStep[] = GUIDES[column] ?? [];
    return all.filter(({ targets }) => isShown(targets));
  });
  const step = steps[index];

  useEffect(() => () => onFinishedGuide?.(), [onFinishedGuide]);

  // Without a step there is nothing to tap, and so no way out of the modal.
  useLayoutEffect(() => {
    if (!step) close();
  }, [step, close]);

  if (!step) return null;
  const isLast = index === steps.length - 1;
  return (
    <Spotlight
      key={index}
      {...step}
      action={isLast ? '知道了' : '继续'}
      onPress={() => (isLast ? close() : setIndex(index + 1))}
    />
  );
}
