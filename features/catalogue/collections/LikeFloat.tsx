/*
 * Shows the evaluation panel as a float after the list has moved, until the panel asks to be
 * hidden. Two flags decide this, and neither is ever reset, so the float shows at most once per
 * mount.
 */
import { useRef, useState } from 'react';
import { CollectionEvaluationPanel } from '@/common/evaluation/CollectionEvaluationPanel';
import { type ListScroll, useScrollListener } from '@/common/paging/useListScroll';
import { OverlayPanel } from '@/common/ui/layers/OverlayPanel';
import type { KnownCollection } from './CollectionParams';

interface Props {
  collection: KnownCollection;
  scroll: ListScroll;
}

/** Asks what she thinks of a topic, once she has begun to look through it. */
export function LikeFloat({ collection, scroll }: Props) {
  const [hasScrolled, setHasScrolled] = useState(false);
  const [isDone, setIsDone] = useState(false);
  const previousOffset = useRef(0);

  useScrollListener(scroll, (offset) => {
    // Looks at the offset before this one: with 0, 12, 30 the float appears at 30, not at 12.
    if (previousOffset.current !== 0) setHasScrolled(true);
    previousOffset.current = offset;
  });

  return (
    <OverlayPanel visible={hasScrolled && !isDone} componentType="Float">
      <CollectionEvaluationPanel collection={collection} hide={() => setIsDone(true)} />
    </OverlayPanel>
  );
}
