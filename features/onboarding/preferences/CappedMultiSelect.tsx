/*
 * Draws a titled group of pills that work as checkboxes and are crossed out when chosen. It holds
 * no state: a press runs the chosen list through toggleCapped and hands the result to onChange,
 * and the pills change only when the parent passes that list back in. The optional cap both limits
 * the list and appears beside the title.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';
import type { Choice } from './dislikeOptions';
import { toggleCapped } from './dislikes';

interface Props {
  title: string;
  /**
   * The value identifies a pill, as its React key and in the chosen list, so it must be unique
   * within the choices.
   */
  choices: readonly Choice[];
  /** Earliest first. */
  chosen: readonly string[];
  /**
   * Without a cap the title shows no limit and toggleCapped lets the list grow freely.
   */
  cap?: number;
  disabled: boolean;
  /**
   * Receives the whole new list, not just the pill that was pressed.
   */
  onChange(chosen: string[]): void;
}

/** A titled row of pills, of which she strikes out those that she doesn't want. */
export function CappedMultiSelect({ title, choices, chosen, cap, disabled, onChange }: Props) {
  return (
    <View role="group" aria-label={title} style={styles.section}>
      <View style={styles.titleLine}>
        <Text style={styles.title}>{title}</Text>
        {!!cap && <Text style={styles.cap}>{`不超过${cap}类`}</Text>}
      </View>
      <View style={styles.pills}>
        {choices.map(({ text, value }) => {
          const isChosen = chosen.includes(value);
          return (
            <Touchable
              activeOpacity={1}
              key={value}
              role="checkbox"
              aria-checked={isChosen}
              disabled={disabled}
              style={[styles.pill, isChosen && styles.chosen]}
              onPress={() => onChange(toggleCapped(chosen, value, cap))}
            >
              <Text style={[styles.text, isChosen && styles.chosenText]}>{text}</Text>
              {isChosen && <View style={styles.stroke} />}
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

/**
 * Four pills at 22.2% take 88.8% of the row and leave 11.2% for three gaps of 10, so four short
 * ones fit from a width of about 268, and five never do. The stroke reaches 8 beyond both sides so
 * that it still spans the pill when tilted; the pill's hidden overflow cuts off the rest.
 */
const styles = StyleSheet.create({
  section: { marginVertical: 12, gap: 14 },
  titleLine: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  title: { fontSize: fontSize.large, fontWeight: '600', color: colors.text },
  cap: { fontSize: fontSize.small, color: colors.textFaint },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  pill: {
    minWidth: '22.2%',
    height: 32,
    paddingHorizontal: 10,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: '#dcdcdc',
    borderRadius: 16,
  },
  chosen: { borderColor: colors.accent, backgroundColor: colors.tint },
  text: { fontSize: fontSize.small, color: colors.textSoft },
  chosenText: { color: colors.accent },
  stroke: {
    position: 'absolute',
    left: -8,
    right: -8,
    height: 1,
    opacity: 0.6,
    backgroundColor: colors.accent,
    transform: [{ rotate: '-20deg' }],
  },
});
