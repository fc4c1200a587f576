import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** `<FlatList refreshControl={<PullToRefresh refreshing={…} onRefresh={…} />} />` */
export interface PullToRefreshProps {
  refreshing: boolean;
  onRefresh(): void;
  /** Moves the spinner down, from under a header that lies over the list. */
  progressViewOffset?: number;
  /** Of the spinner on iOS, which has no disc of its own to lie on. */
  tintColor?: string;
  /** Set by the list, which wraps itself in its refresh control everywhere but on iOS. */
  style?: StyleProp<ViewStyle>;
  children?: ReactElement<{ style?: StyleProp<ViewStyle> }>;
}
