import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { colors, space } from '@/common/theme';
import { Spinner } from '@/common/ui/motion/Spinner';
import { Text } from '@/common/ui/text/Text';
import type { Maybe } from '@/stores/records';

interface Props {
  /** Missing until the first page has arrived. */
  data?: Maybe<readonly unknown[]>;
  content?: string;
}

export function SalesmanListEmptyView({ data, content = '暂无记录' }: Props) {
  const { height } = useWindowDimensions();
  if (!data) return <Spinner style={styles.spinner} />;
  return (
    <View style={[styles.block, { height: (height * 2) / 3 }]}>
      <Text style={styles.text}>{content}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  spinner: { alignSelf: 'center', marginTop: 60 },
  block: { paddingHorizontal: space.large, justifyContent: 'center' },
  text: { fontSize: 13, color: colors.textFaint, textAlign: 'center' },
});
