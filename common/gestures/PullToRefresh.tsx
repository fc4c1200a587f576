import { RefreshControl } from 'react-native';
import { colors } from '../theme';
import type { PullToRefreshProps } from './PullToRefresh.types';

export function PullToRefresh(props: PullToRefreshProps) {
  return <RefreshControl colors={[colors.accent]} {...props} />;
}
