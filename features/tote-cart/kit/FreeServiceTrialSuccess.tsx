/*
 * Shows the card that tells her the trial is on: an animated tick, a text with the number of
 * slots, and one button. fromTote picks the longer text, a card 10 taller and a title that points
 * to the new tote. What the button does is left to onPress.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, radius, space } from '@/common/theme';
import { ActionButton } from '@/common/ui/buttons/ActionBar';
import { Backdrop } from '@/common/ui/layers/Backdrop';
import * as shapes from '@/common/ui/motion/animationShapes';
import { Text } from '@/common/ui/text/Text';
import { VectorAnimation } from '@/platform/views/VectorAnimation';

/** A disc swells, and a tick draws itself on it. */
function drawTick() {
  const { ACCENT, WHITE, disc, fill, fixed, line, moving, scaling, stage, stroke, trim } = shapes;
  const { layer, animation } = stage(84, 36);
  const tick = line([-14, 1], [-4, 11], [15, -10]);
  // The pairs are time and value. The disc grows from 0 to 112 percent at 14 and settles at 100 at
  // 22. The tick starts at 14, when the disc is already large enough to carry it, and is complete
  // at 32.
  return animation([
    layer([tick, trim(moving([14, 0], [32, 100])), stroke(WHITE, fixed(4))]),
    layer([disc(68), fill(ACCENT)], { s: scaling([0, 0], [14, 112], [22, 100]) }),
  ]);
}

/**
 * Built once as the module loads, so all renders share one source.
 */
const TICK = drawTick();

interface Props {
  /** Of the added slots. */
  count: string;
  fromTote?: boolean;
  onPress(): void;
}

export function FreeServiceTrialSuccess({ count, fromTote, onPress }: Props) {
  return (
    <Backdrop opacity={0.75}>
      <View style={[styles.card, { height: fromTote ? 307 : 297 }]}>
        <VectorAnimation source={TICK} style={styles.tick} />
        <Text style={styles.title}>已开通试用</Text>
        <Text style={styles.text}>
          {fromTote
            ? `你可以先收到新衣箱后再归还旧衣箱，同时下单可多选${count}件下单作为备选，收到后寄回${count}个衣位的衣服`
            : `你可以多选${count}件下单，作为备选 收到后寄回${count}个衣位的衣服`}
        </Text>
        <ActionButton
          title={fromTote ? '去新衣箱下单' : '我知道了'}
          style={styles.button}
          onPress={onPress}
        />
      </View>
    </Backdrop>
  );
}

/**
 * The button is pinned 30 above the card's bottom, outside the flow, so a longer text would run
 * under it rather than push it down. The card's height has to leave room.
 */
const styles = StyleSheet.create({
  card: {
    width: 249,
    alignItems: 'center',
    padding: space.large,
    borderRadius: radius.large,
    backgroundColor: colors.white,
  },
  tick: { width: 84, height: 84 },
  title: { marginVertical: 10, fontSize: fontSize.title, fontWeight: '700', color: colors.text },
  text: { fontSize: 13, lineHeight: 20, color: colors.textSoft, textAlign: 'center' },
  button: { position: 'absolute', bottom: 30, width: 178, height: 40, borderRadius: 20 },
});
