/*
 * Paints the colour behind the pager. The last product's colour fills the root view, and those of
 * earlier products near the page lie over it, drawn in reverse so that the earliest is on top.
 * With no product at all the grey remains.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { getBaseColor, MIDDLE_GREY } from '../baseColor';
import { followPages } from '../resultLayout';
import { isStretchNear, type ResultPage, ResultPageType } from '../resultPages';
import type { PagerPlace } from './StylingProgressBar';

/** Each product's colour lies over the next one's, and fades after its last look. */
export function StylingBackground({
  pages,
  stretches,
  scrollX,
  nearIndex,
}: PagerPlace & { pages: readonly ResultPage[] }) {
  // The closing page has a stretch too, but yields no layer, so the pop below takes the last
  // product. A product at page 0 with two looks fades between pages 2 and 3.
  const layers = stretches.flatMap((stretch) => {
    const page = pages[stretch.start];
    if (page?.type !== ResultPageType.SKU) return [];
    return { ...stretch, backgroundColor: getBaseColor(page.data) ?? MIDDLE_GREY };
  });
  // The last one stays, also behind the closing page.
  const last = layers.pop();

  return (
    <View
      style={[StyleSheet.absoluteFill, { backgroundColor: last?.backgroundColor ?? MIDDLE_GREY }]}
    >
      {layers
        .filter((layer) => isStretchNear(layer, nearIndex))
        .reverse()
        .map(({ start, count, backgroundColor }) => {
          const opacity = followPages(scrollX, [start + count, start + count + 1], [1, 0]);
          return (
            <Animated.View
              key={start}
              style={[StyleSheet.absoluteFill, { backgroundColor, opacity }]}
            />
          );
        })}
    </View>
  );
}
