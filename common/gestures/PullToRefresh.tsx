import { useIsFocused } from '@react-navigation/native';
import { RefreshControl } from 'react-native';
import { colors } from '../theme';
import type { PullToRefreshProps } from './PullToRefresh.types';

export function PullToRefresh({ refreshing, ...props }: PullToRefreshProps) {
  // On an iPhone a spinner that ends on a covered tab stays there, frozen.
  const isInFront = useIsFocused();
  return (
    <RefreshControl colors={[colors.accent]} {...props} refreshing={refreshing && isInFront} />
  );
}
