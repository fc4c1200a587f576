/*
 * Switches between the month card and the quarter card of the chosen group, beside the length of
 * service if the preview gives one. A button finds its plan by interval among the variants and
 * hands that whole plan to onChoose. The mark follows `plan`, so it moves only when the parent
 * passes another.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';
import type { Plan } from '../../Plan';
import { look } from '../../parts/look';

/**
 * The months are compared exactly with a plan's interval. A variant of, say, 12 months would get
 * no button until it has an entry here.
 */
const INTERVALS = [
  [1, '月卡'],
  [3, '季卡'],
] as const;

interface Props {
  plan: Plan;
  /** The plans of its group. */
  variants: readonly Plan[];
  onChoose(plan: Plan): void;
}

export function PlanIntervalSwitch({ plan, variants, onChoose }: Props) {
  const duration = plan.preview?.expiration_date_tips;
  // The box for the duration stays even when it is empty: it takes up the free width and keeps the
  // buttons at the far end.
  return (
    <View style={[look.card, look.row, styles.row]}>
      <View style={styles.duration}>
        {!!duration && (
          <>
            <Text style={[look.bold, styles.label]}>服务时长</Text>
            <Text numberOfLines={1} style={look.note}>
              {duration}
            </Text>
          </>
        )}
      </View>
      {INTERVALS.map(([months, name]) => {
        // Undefined when the group has no plan of that length, and then the button is left out.
        const variant = variants.find(({ interval }) => interval === months);
        const isChosen = plan.interval === months;
        return (
          variant && (
            <Touchable
              key={name}
              role="radio"
              aria-checked={isChosen}
              style={[styles.button, isChosen && look.chosen]}
              onPress={() => isChosen || onChoose(variant)}
            >
              <Text style={[styles.name, isChosen && look.red]}>{name}</Text>
            </Touchable>
          )
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: 68, gap: 8 },
  duration: { flex: 1, gap: 3 },
  label: { fontSize: fontSize.body },
  button: {
    width: 62,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    borderWidth: 1,
    borderColor: colors.wash,
    backgroundColor: colors.wash,
  },
  name: { fontSize: 13, color: colors.textSoft },
});
