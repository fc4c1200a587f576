/*
 * Gives the sections of a product page one look: a heading row, a small link and the frame around
 * a section. Callers put the frame on their own view and the heading inside it; the link can be
 * passed as the heading's child.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import { touchSlop } from '@/platform/gestures/touchSlop';

interface Props {
  title: string;
  style?: StyleProp<ViewStyle>;
  /** Stands at the right end. */
  children?: ReactNode;
}

/**
 * The caller's style comes last and so wins: the product description passes a paddingBottom of 10
 * in place of space.medium.
 */
export function SectionTitle({ title, style, children }: Props) {
  return (
    <View style={[styles.row, style]}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {children}
    </View>
  );
}

/** A quiet way from a section to more of the same. */
export function SectionLink({ title, onPress }: { title: string; onPress(): void }) {
  return (
    <Touchable style={styles.link} onPress={onPress} {...touchSlop(10)}>
      <Text style={styles.linkTitle}>{title}</Text>
      <Icon name="arrow-forward" size={14} color={colors.textFaint} />
    </Touchable>
  );
}

export const DIVIDER_COLOR = '#f3f3f3';

/** Margins and the closing line of a section of the product page. */
export const sectionFrame: ViewStyle = {
  marginHorizontal: space.medium,
  borderBottomWidth: 1,
  borderBottomColor: DIVIDER_COLOR,
};

/**
 * With space-between a lone title stays at the left, and a single child is pushed to the right
 * end.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: space.large,
    paddingBottom: space.medium,
  },
  title: { fontSize: fontSize.large, lineHeight: 22, fontWeight: '700', color: colors.text },
  link: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  linkTitle: { fontSize: fontSize.small, color: colors.textSoft },
});
