/*
 * Shows a product's code beside a button that copies it, and sets up a guide for the share panel.
 * A flag in guideStore decides whether that guide is still due, and finishing the guide sets the
 * flag.
 */
import { StyleSheet, View } from 'react-native';
import { copyText } from '@/common/copyText';
import { guideTarget } from '@/common/guides/guideTargets';
import { useGuide } from '@/common/guides/useGuide';
import { colors, fontSize } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';
import { touchSlop } from '@/platform/gestures/touchSlop';
import { rootStores } from '@/stores';
import { DIVIDER_COLOR } from '../../kit/SectionTitle';

/** The code by which a friend finds the product in the search. */
export function ProductCodeRow({ code }: { code: string }) {
  const { guideStore } = rootStores;
  // The callback gives false once the flag is set, and otherwise describes the guide. The spelling
  // 'detialsProductCodeShareGuide' has to stay as it is in the store, since it serves as the
  // property read, the column and the property written.
  useGuide(
    'panel',
    () =>
      !guideStore.detialsProductCodeShareGuide && {
        column: 'detialsProductCodeShareGuide',
        // The flag is set on finishing and not on showing, so a guide she hasn't finished leaves
        // it unset.
        onFinishedGuide() {
          guideStore.detialsProductCodeShareGuide = true;
        },
      },
  );

  // The toast waits for copyText, so that it can tell success from failure.
  async function copy() {
    const isCopied = await copyText(code);
    rootStores.appStore.showToastWithOpacity(
      isCopied ? '米沃商品码已复制，快去粘贴吧' : '复制失败',
    );
  }

  return (
    <View {...guideTarget('product code')} style={styles.row}>
      <Text style={styles.code}>{`米沃商品码 : ${code}`}</Text>
      <Touchable style={styles.button} onPress={copy} {...touchSlop(10)}>
        <Text style={styles.title}>复制</Text>
      </Touchable>
    </View>
  );
}

/**
 * The button's radius of 12.5 is half its height of 25, which makes its ends fully round.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: 20,
    paddingTop: 17,
    paddingBottom: 10,
    borderTopWidth: 1,
    borderTopColor: DIVIDER_COLOR,
  },
  code: { fontSize: fontSize.small, color: colors.textSoft },
  button: {
    width: 52,
    height: 25,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12.5,
    backgroundColor: colors.accent,
  },
  title: { fontSize: 11, color: colors.white },
});
