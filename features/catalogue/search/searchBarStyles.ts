import { StyleSheet } from 'react-native';
import { colors } from '@/common/theme';

/** The results lie over the input without a transition, so their bars must look like one. */
export const searchBarStyles = StyleSheet.create({
  bar: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: '#f3f3f3',
  },
  box: {
    flex: 1,
    height: 30,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    borderRadius: 15,
    backgroundColor: '#f3f3f3',
  },
  keyword: { flex: 1, fontSize: 13, color: colors.text },
});
