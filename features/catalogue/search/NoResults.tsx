import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { EmptyProduct } from '@/common/products/list/EmptyProduct';
import { colors } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';
import type { Search } from './Search';

/** What an empty grid shows: no answer yet, too many chips, or a keyword that matches nothing. */
export function NoResults({ offer }: Pick<Search, 'offer'>) {
  if (offer) return <EmptyProduct />;
  if (offer === undefined) {
    return (
      <View style={styles.loading}>
        <ActivityIndicator size="large" color={colors.white} />
        <Text style={styles.loadingText}>正在加载</Text>
      </View>
    );
  }
  return (
    <View style={styles.nothing}>
      <Text style={styles.title}>没有找到相关的单品</Text>
      <Text style={styles.hint}>试试更换搜索的词语</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  loading: {
    width: 98,
    height: 98,
    marginTop: 160,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    borderRadius: 8,
    backgroundColor: colors.dim,
    pointerEvents: 'none',
  },
  loadingText: { fontSize: 13, color: colors.white },
  nothing: { marginTop: 160, alignItems: 'center', gap: 8 },
  title: { fontSize: 15, color: colors.textSoft },
  hint: { fontSize: 13, color: colors.textFaint },
});
