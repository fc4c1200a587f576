/*
 * Tells her that the payment went through, with a short animation, and offers two ways on: to the
 * order just paid, or back to the first screen of the stack. The order's id comes with the route
 * and is handed on as it is.
 */
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { colors, fontSize, space } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import {
  ACCENT,
  disc,
  fill,
  fixed,
  line,
  moving,
  scaling,
  stage,
  stroke,
  trim,
  WHITE,
} from '@/common/ui/motion/animationShapes';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import { VectorAnimation } from '@/platform/views/VectorAnimation';

/**
 * In `PAID` the tick is drawn from 22 to 48, starting while the first disc still settles from 110
 * to 100 between 18 and 28. The second disc grows to 123 and has faded out by 56.
 */
const { layer, animation } = stage(84, 60);

/** A disc swells, and a tick draws itself on it. */
const PAID = animation([
  layer([
    line([-15, 1], [-4, 12], [16, -10]),
    trim(moving([22, 0], [48, 100])),
    stroke(WHITE, fixed(5)),
  ]),
  layer([disc(68), fill(ACCENT)], { s: scaling([0, 0], [18, 110], [28, 100]) }),
  layer([disc(68), fill(ACCENT)], {
    s: scaling([14, 100], [56, 123]),
    o: moving([13, 0], [18, 35], [56, 0]),
  }),
]);

export default function MallPaymentSuccessContainer({
  navigation,
  route,
}: ScreenProps<'MallPaymentSuccess'>) {
  // This page leaves the stack before the order's page is pushed, so going back from the order
  // doesn't bring her here again.
  function viewOrder() {
    navigation.goBack();
    navigation.push('MallMyOrdersDetail', { id: route.params?.id });
  }

  return (
    <TitledScreen title="支付成功">
      <View style={styles.page}>
        <VectorAnimation source={PAID} style={styles.animation} />
        <Text style={styles.title}>支付成功</Text>
        <Text style={styles.text}>{'衣服预计1-3天送达你手中\n请耐心等待哦～'}</Text>
        <View style={styles.buttons}>
          <Button title="查看订单" isOutlined style={styles.button} onPress={viewOrder} />
          <Button
            title="返回商城"
            isOutlined
            style={styles.button}
            onPress={() => navigation.popToTop()}
          />
        </View>
      </View>
    </TitledScreen>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: space.medium, paddingTop: 72 },
  animation: { width: 84, height: 84 },
  title: { fontSize: 20, fontWeight: '700', color: colors.text },
  text: { fontSize: fontSize.body, lineHeight: 24, color: colors.textFaint, textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: space.medium, marginTop: space.large },
  button: { minWidth: 132 },
});
