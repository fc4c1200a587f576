/*
 * Closes the questions with a short animation that lists her answers, then shows the buttons. A
 * single animated value runs through the whole sequence, and `during` cuts from it the stretch
 * that each part needs. It starts when the page comes into view and is stopped when the page
 * leaves. The buttons take no touches until the run has finished, and which ones appear depends on
 * whether she is signed in.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { GradientButton } from '@/common/ui/buttons/GradientButton';
import { Touchable } from '@/common/ui/buttons/Touchable';
import {
  ACCENT,
  disc,
  fixed,
  line,
  moving,
  stage,
  stroke,
  trim,
} from '@/common/ui/motion/animationShapes';
import { useNativeDriver } from '@/common/ui/motion/fadeTo';
import { Icon } from '@/common/ui/pictures/Icon';
import { scaleSize } from '@/common/ui/scaleSize';
import { SizeText } from '@/common/ui/text/SizeText';
import { Text } from '@/common/ui/text/Text';
import { VectorAnimation } from '@/platform/views/VectorAnimation';
import { contentsOf, type PersonaRecord } from '../personaRecord';

const TICK_MS = 600;
const ROW_MS = 300;
/**
 * 600 + 4 × 300 = 1800 ms. The 4 stands for the rows below, so adding a row means changing it too.
 */
const LENGTH_MS = TICK_MS + 4 * ROW_MS;

const { layer, animation } = stage(64, 36);
const pen = stroke(ACCENT, fixed(3));
/**
 * Built once when the module loads, so each render passes the same source.
 */
const ringAndTick = animation([
  layer([line([-13, 1], [-4, 10], [14, -10]), trim(moving([18, 0], [34, 100])), pen]),
  layer([disc(58), trim(moving([0, 0], [22, 100])), pen]),
]);

interface Props {
  record: PersonaRecord;
  isInView: boolean;
  isSignedIn: boolean;
  onOpenCloset(): void;
  onSignIn(): void;
  onBrowse(): void;
}

/** Sums up her answers, and then offers the ways out. */
export function PersonaEndPage({ record, isInView, isSignedIn, ...exits }: Props) {
  const [time] = useState(() => new Animated.Value(0));
  const [hasEnded, setHasEnded] = useState(false);

  useEffect(() => {
    if (!isInView) return;
    // The target equals the duration and the easing is linear, so the value is the number of
    // milliseconds gone by. The ranges below can therefore be given in time.
    const play = Animated.timing(time, {
      toValue: LENGTH_MS,
      duration: LENGTH_MS,
      easing: Easing.linear,
      useNativeDriver,
    });
    // `finished` is false if the run was stopped, and the buttons then stay closed to touches.
    play.start(({ finished }) => setHasEnded(finished));
    return () => play.stop();
  }, [isInView, time]);
  // Stands after the hooks, which must run in every render. The component stays mounted but draws
  // nothing until its turn.
  if (!isInView) return null;

  // Clamped, so a part keeps its first value before its stretch and its last one after it.
  const during = (fromMs: number, lengthMs: number, outputRange = [0, 1]) =>
    time.interpolate({
      inputRange: [fromMs, fromMs + lengthMs],
      outputRange,
      extrapolate: 'clamp',
    });
  // One line for each answer, in a fixed order. A missing answer leaves its place in the list, so
  // the timing of the others doesn't change. Of the sizes, the first two are shown.
  const rows = [
    record.userAge?.content,
    contentsOf(record.userFavoriteStyle).join('、'),
    record.dressCodeForWork?.content,
    `尺码：${contentsOf(record.userSize?.slice(0, 2)).join('、')}`,
  ];

  return (
    <View style={styles.page}>
      <VectorAnimation source={ringAndTick} style={styles.tick} />
      <Animated.View style={{ opacity: during(TICK_MS, 1) }}>
        <Text role="heading" style={styles.title}>
          专属衣橱已准备好
        </Text>
      </Animated.View>
      <View>
        {rows.map((row, place) => {
          // The rows start at 600, 900, 1200 and 1500 ms, and the last one ends with the whole
          // run.
          const start = TICK_MS + place * ROW_MS;
          // Each row is 20 high and moves 16 further than the one before. They end up at 32, 68,
          // 104 and 140, which leaves 16 between them.
          const translateY = during(start, ROW_MS, [0, 32 + 16 * place]);
          return (
            <Animated.View
              key={place}
              style={[styles.row, { opacity: during(start, ROW_MS), transform: [{ translateY }] }]}
            >
              <Icon name="check" size={16} color={colors.accent} />
              <SizeText style={styles.grey}>{row}</SizeText>
            </Animated.View>
          );
        })}
      </View>
      <Animated.View
        style={[
          styles.buttons,
          !hasEnded && styles.waiting,
          { opacity: during(LENGTH_MS - ROW_MS / 8, ROW_MS / 8) },
        ]}
      >
        {isSignedIn ? (
          <GradientButton title="开启衣橱" onPress={exits.onOpenCloset} />
        ) : (
          <>
            <GradientButton title="立即登入" onPress={exits.onSignIn} />
            <Touchable style={styles.browse} onPress={exits.onBrowse}>
              <Text style={styles.grey}>去逛逛</Text>
            </Touchable>
          </>
        )}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center' },
  tick: { width: 64, height: 64, marginTop: 64 },
  title: { marginTop: 20, fontSize: fontSize.title, fontWeight: '700', color: colors.text },
  row: { height: 20, flexDirection: 'row', alignItems: 'center', gap: 10 },
  grey: { fontSize: fontSize.body, color: colors.textSoft },
  buttons: { position: 'absolute', bottom: 40, width: scaleSize(280), height: 110 },
  waiting: { pointerEvents: 'none' },
  browse: { marginTop: 8, padding: 14, alignSelf: 'center' },
});
