import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Spinner } from '@/common/ui/motion/Spinner';
import { Text } from '@/common/ui/text/Text';

interface Props {
  count: number;
  isMore: boolean;
  /** Keeps the list long enough for the strip to stay where it is while it has no products. */
  emptyHeight: number;
}

export function ActivityListFooter({ count, isMore, emptyHeight }: Props) {
  const minHeight = count === 0 ? emptyHeight : count < 3 ? 300 : 0;
  return (
    <View style={[styles.footer, { minHeight }]}>
      {isMore ? <Spinner size={30} /> : <Text style={styles.end}>没有更多了～</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { alignItems: 'center', paddingTop: 24 },
  end: { fontSize: fontSize.body, color: colors.white },
});
