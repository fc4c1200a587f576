/*
 * Provides the boxes in which persona pages offer their options. `PersonaChoices` lays out one
 * question's options and passes the tapped one to the caller, who keeps the selection and hands it
 * back as `chosenIds`. `PersonaChoice` draws a single box and can also be used alone with content
 * of its own.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, fontSize, radius } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';
import type { PortraitOption, PortraitQuestion } from '../personaRecord';

interface Props {
  isChosen: boolean;
  role?: 'radio' | 'checkbox';
  /** What it says, unless it has children. */
  label: string | null;
  style?: StyleProp<ViewStyle>;
  onPress(): void;
  /**
   * Replaces the visible label, which still names the box for screen readers.
   */
  children?: ReactNode;
}

/** A grey box that is framed and lifted while it is chosen. */
export function PersonaChoice({
  isChosen,
  role = 'radio',
  label,
  style,
  onPress,
  children,
}: Props) {
  return (
    <Touchable
      role={role}
      aria-checked={isChosen}
      aria-label={label ?? undefined}
      style={[styles.box, isChosen && styles.chosen, style]}
      onPress={onPress}
    >
      {children ?? <Text style={[styles.label, isChosen && styles.chosenLabel]}>{label}</Text>}
    </Touchable>
  );
}

interface GridProps extends Pick<Props, 'role'> {
  question?: PortraitQuestion;
  /**
   * May hold undefined while nothing is chosen, which matches no option, since an option's id is a
   * string or null.
   */
  chosenIds: readonly unknown[];
  /** All in one row, unless given. */
  columns?: 2 | 3;
  style?: StyleProp<ViewStyle>;
  onPress(option: PortraitOption): void;
}

/**
 * Two columns take 95% plus a gap of 4.9%, and three take 90% plus two gaps, 99.8%. A wider box or
 * gap would push the last one onto the next row.
 */
const WIDTHS = { 2: { width: '47.5%' }, 3: { width: '30%' } } as const;

/** The options of a question. */
export function PersonaChoices({ question, chosenIds, role, columns, style, onPress }: GridProps) {
  // Without a question this is an empty row.
  return (
    <View
      role="group"
      aria-label={question?.content ?? undefined}
      style={[styles.row, columns && styles.wrapping, style]}
    >
      {question?.portrait_options?.map((option) => (
        <PersonaChoice
          key={option.id}
          role={role}
          label={option.content}
          isChosen={chosenIds.includes(option.id)}
          style={columns ? WIDTHS[columns] : styles.even}
          onPress={() => onPress(option)}
        />
      ))}
    </View>
  );
}

/**
 * The border is there before the choice too, in the colour of the box, so choosing changes its
 * colour and not the layout. `wrapping` replaces the gap between columns, while rows keep the 14
 * from `row`.
 */
const styles = StyleSheet.create({
  box: {
    height: 46,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.wash,
    borderRadius: radius.large,
    backgroundColor: colors.wash,
  },
  chosen: {
    borderColor: colors.accent,
    backgroundColor: colors.white,
    boxShadow: '0 3px 10px rgba(232, 92, 64, 0.18)',
  },
  label: { fontSize: fontSize.body, color: colors.text },
  chosenLabel: { color: colors.accent },
  row: { flexDirection: 'row', gap: 14 },
  wrapping: { flexWrap: 'wrap', columnGap: '4.9%' },
  even: { flex: 1 },
});
