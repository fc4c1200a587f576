import type { FlatListProps } from 'react-native';
import type { FeedRow } from './feedRows';

/** A phone tells the list of each row that has moved. */
export const FeedCell: FlatListProps<FeedRow>['CellRendererComponent'] = undefined;
