import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** `<FlatList refreshControl={<PullToRefresh refreshing={…} onRefresh={…} />} />` */
export interface PullToRefreshProps {
  refreshing: boolean;
  onRefresh(): void;
  /** Moves the spinner down, from under a header that lies over the list. */
  progressViewOffset?: number;
  /** Set by the list, which wraps itself in its refresh control everywhere but on iOS. */
  style?: StyleProp<ViewStyle>;
  children?: ReactElement<{ style?: StyleProp<ViewStyle> }>;
}
