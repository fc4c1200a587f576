import { View } from 'react-native';
import type { CellSize } from '../list/ListItem';

/** For an item that can't be drawn: its neighbour stays in the column that it is spaced for. */
export function EmptyCell({ size }: { size: CellSize }) {
  return <View style={size} />;
}
