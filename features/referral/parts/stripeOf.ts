import { StyleSheet } from 'react-native';
import { colors } from '@/common/theme';

const { even, odd } = StyleSheet.create({
  even: { backgroundColor: '#f9f9f9' },
  odd: { backgroundColor: colors.white },
});

/** The ground of a table's row. */
export const stripeOf = (index: number) => (index % 2 ? odd : even);
