/*
 * Draws a title, a wrapping row of chips and a caption below, and passes the tapped option back
 * whole, with its `to` and all else the caller put in it. It holds no state: the chip whose value
 * equals `chosen` is marked, and the caller decides whether a tap counts.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';
import type { Option } from './questionnaires';

/**
 * In the order of the options: place 0 gets the unhappy face, place 1 the happy one. There are
 * two, so `hasFaces` suits only questions with two options.
 */
const FACES: number[] = [
  require('@/assets/images/customer_card/face_unhappy.svg'),
  require('@/assets/images/customer_card/face_happy.svg'),
];

interface Props {
  title: string;
  /**
   * Values must differ within one question, since they serve as React key, as label and as the
   * sign of the chosen one.
   */
  options: Option[];
  hasFaces?: boolean;
  /** The value of the option that is marked. */
  chosen?: unknown;
  onClick(option: Option): void;
}

export function QuestionPanel({ title, options, hasFaces, chosen, onClick }: Props) {
  return (
    <View role="dialog" aria-label={title} style={styles.panel}>
      <View style={styles.question}>
        <Text style={styles.title}>{title}</Text>
        <View style={[styles.options, hasFaces && styles.spread]}>
          {options.map((option, place) => {
            const { value } = option;
            // `chosen` is undefined until she taps, so nothing is marked at first.
            const isChosen = value === chosen;
            // The hitSlop of 6 on each side just meets in the gap of 12 between chips, and makes a
            // chip of 32 react over a height of 44.
            return (
              <Touchable
                key={value}
                aria-label={value}
                hitSlop={6}
                style={[styles.chip, isChosen && styles.chosenChip]}
                onPress={() => onClick(option)}
              >
                {hasFaces && <AppImage source={FACES[place]} style={styles.face} />}
                <Text
                  style={[
                    styles.label,
                    hasFaces && styles.faceLabel,
                    isChosen && styles.chosenLabel,
                  ]}
                >
                  {value}
                </Text>
              </Touchable>
            );
          })}
        </View>
      </View>
      <View style={styles.footer}>
        <View style={styles.line} />
        <Text style={styles.caption}>{'  衣箱体验调查  '}</Text>
        <View style={styles.line} />
      </View>
    </View>
  );
}

/**
 * A face of 36 in a chip of 32 stands out by 2 above and below; `faceLabel` has less padding on
 * its left, where the face already makes room.
 */
const styles = StyleSheet.create({
  panel: { flex: 1, padding: space.medium },
  question: { flex: 1, gap: 30, justifyContent: 'center' },
  title: {
    fontSize: fontSize.title,
    lineHeight: 26,
    fontWeight: '700',
    color: colors.text,
    textAlign: 'center',
  },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, justifyContent: 'center' },
  spread: { gap: 0, justifyContent: 'space-evenly' },
  chip: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 16,
    borderColor: '#ddd',
  },
  chosenChip: { borderColor: colors.accent, backgroundColor: colors.tint },
  face: { width: 36, height: 36, marginLeft: -3 },
  label: {
    minWidth: 80,
    paddingHorizontal: space.medium,
    fontSize: fontSize.body,
    color: colors.textSoft,
    textAlign: 'center',
  },
  faceLabel: { minWidth: 85, paddingLeft: 6, paddingRight: 12 },
  chosenLabel: { color: colors.accent },
  footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  line: { width: 24, height: 1, backgroundColor: colors.line },
  caption: { fontSize: fontSize.small, color: colors.textFaint },
});
