import { type ReactNode, useState } from 'react';
import { type ListScroll, useScrollListener } from '../../paging/useListScroll';

interface Props {
  scroll: ListScroll;
  /** With `header`, it counts only until the list has measured its header. */
  offset?: number;
  header?: boolean;
  children: ReactNode;
}

/** Shows the floating controls of a list, without a redraw of its screen. */
export function WhenScrolledPast({ scroll, offset = Infinity, header, children }: Props) {
  const getThreshold = () => (header && scroll.list?.headerLength) || offset;
  const [isPast, setIsPast] = useState(() => scroll.offset > getThreshold());

  useScrollListener(scroll, (y) => {
    const threshold = getThreshold();
    if (y !== threshold) setIsPast(y > threshold);
  });
  return isPast ? children : null;
}
