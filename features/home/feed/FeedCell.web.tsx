import { useEffect, useRef } from 'react';
import { type CellRendererProps, type LayoutChangeEvent, View } from 'react-native';
import type { FeedRow } from './feedRows';

/**
 * A browser tells of a row's new size, but not of its new place, as when a section above it has
 * grown. The list would then take other rows for the visible ones.
 */
export function FeedCell({ children, onLayout, style }: CellRendererProps<FeedRow>) {
  const cell = useRef<View>(null);

  useEffect(() => {
    const element = cell.current as unknown as HTMLElement;
    const content = element.parentElement;
    if (!content || !onLayout) return;
    let place = element.offsetTop;
    const observer = new ResizeObserver(() => {
      const { offsetTop: y, offsetLeft: x, offsetWidth: width, offsetHeight: height } = element;
      if (y === place) return;
      place = y;
      onLayout({ nativeEvent: { layout: { x, y, width, height } } } as LayoutChangeEvent);
    });
    observer.observe(content);
    return () => observer.disconnect();
  }, [onLayout]);

  return (
    <View ref={cell} style={style} onLayout={onLayout}>
      {children}
    </View>
  );
}
