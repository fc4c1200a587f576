import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { colors, space } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';

export function SalesmanListEmptyView({ content = '暂无记录' }: { content?: string }) {
  const { height } = useWindowDimensions();
  return (
    <View style={[styles.block, { height: (height * 2) / 3 }]}>
      <Text style={styles.text}>{content}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: space.large, justifyContent: 'center' },
  text: { fontSize: 13, color: colors.textFaint, textAlign: 'center' },
});
