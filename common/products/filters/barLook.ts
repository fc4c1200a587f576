import { StyleSheet } from 'react-native';
import { colors, fontSize, space } from '../../theme';

/** Of the bars that sum up what is chosen, over the top edge of a list. */
export const barLook = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    flexDirection: 'row',
    height: 44,
    paddingBottom: StyleSheet.hairlineWidth,
    backgroundColor: colors.white,
  },
  chips: { alignItems: 'center', gap: space.small, paddingLeft: space.medium },
  chip: {
    justifyContent: 'center',
    height: 26,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 13,
  },
  label: { fontSize: fontSize.small },
});
