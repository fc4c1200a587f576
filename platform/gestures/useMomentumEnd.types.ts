import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewProps } from 'react-native';

type ScrollHandler = (event: NativeSyntheticEvent<NativeScrollEvent>) => void;

/**
 * Props for a list or scroll view that tell when its scrolling has come to rest. They include
 * `onScroll`, so hand in the list's own here: `<FlatList {...useMomentumEnd(onRest, onScroll)} />`.
 */
export type UseMomentumEnd = (
  onRest: ScrollHandler,
  onScroll?: ScrollHandler,
) => Pick<ScrollViewProps, 'onMomentumScrollEnd' | 'onScroll' | 'scrollEventThrottle'>;
