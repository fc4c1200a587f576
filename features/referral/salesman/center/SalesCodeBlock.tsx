/*
 * Shows the sales code with a button to copy it, or an invitation to create one when there is
 * none. The presence of the code decides the text, the button's label and what pressing does, so
 * the three must change together.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { copyText } from '@/common/copyText';
import { fontSize, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';

interface Props {
  rawSalesCode: Maybe<string>;
  /** Of the text, and of the button's ground. */
  color: string;
  /**
   * Lies on a ground filled with `color`, so the caller must pick two colours that contrast.
   */
  labelColor: string;
}

/**
 * Waits for the outcome of copying before it shows the toast, because the text differs between
 * success and failure.
 */
async function copy(code: string) {
  rootStores.appStore.showToastWithOpacity((await copyText(code)) ? '复制成功' : '复制失败');
}

export function SalesCodeBlock({ rawSalesCode: code, color, labelColor }: Props) {
  const { navigate } = useNavigation();
  return (
    <View style={styles.block}>
      <Text style={[styles.text, { color }]}>
        {code ? `推荐码 ${code}` : '快来定制你的专属推荐码'}
      </Text>
      <Touchable
        hitSlop={10}
        style={[styles.button, { backgroundColor: color }]}
        onPress={() => (code ? copy(code) : navigate('SalesCodeCreator'))}
      >
        <Text style={[styles.label, { color: labelColor }]}>{code ? '复制' : '设置'}</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flexDirection: 'row', alignItems: 'center', gap: space.small },
  text: { fontSize: fontSize.small },
  button: { height: 20, paddingHorizontal: 9, justifyContent: 'center', borderRadius: 10 },
  label: { fontSize: 11 },
});
