import { StyleSheet } from 'react-native';
import { INSET } from './cardGeometry';

/** Where a card puts the pieces that other screens place in their own way. */
export const placements = StyleSheet.create({
  closet: { position: 'absolute', top: 0, right: 0, padding: 10 },
  slots: { position: 'absolute', top: 10, left: 6 },
  memberTip: { marginLeft: INSET },
});
