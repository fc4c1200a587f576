import { StyleSheet, View } from 'react-native';
import { colors } from '../theme';

interface Props {
  at: keyof typeof sides;
  color?: string;
}

/**
 * A thin line along a side of its parent, whose padding there makes room for a `StyleSheet.hairlineWidth`.
 * iPhones draw a border of one side as a stretched picture, and lose a thin one here and there.
 */
export function Line({ at, color = colors.line }: Props) {
  return <View style={[sides[at], { backgroundColor: color }]} />;
}

const thin = StyleSheet.hairlineWidth;

const sides = StyleSheet.create({
  top: { position: 'absolute', top: 0, left: 0, right: 0, height: thin },
  bottom: { position: 'absolute', bottom: 0, left: 0, right: 0, height: thin },
  right: { position: 'absolute', top: 0, bottom: 0, right: 0, width: thin },
});
