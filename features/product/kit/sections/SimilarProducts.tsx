import { StyleSheet } from 'react-native';
import { colors, space } from '@/common/theme';
import { SectionTitle } from '../SectionTitle';

/** The heading of the similar products, on the ground of their cards. */
export function SimilarProducts({ data }: { data: readonly unknown[] }) {
  return data.length > 0 && <SectionTitle title="相似单品" style={styles.title} />;
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: space.medium, paddingBottom: 4, backgroundColor: colors.ground },
});
