/*
 * Draws a section's heading row: the title on the left and, on the right, a description or
 * whatever children the caller passes. With onMore the description becomes a pressable way to the
 * full list.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';

type Props = PropsWithChildren<{ title: string; description?: string; onMore?(): void }>;

export function SectionTitle({ title, description, onMore, children }: Props) {
  // Without onMore the side is a plain View, so a description that leads nowhere is not offered as
  // a button.
  const Side = onMore ? Touchable : View;
  // The side is drawn only for a description that is not empty, so onMore takes effect only
  // together with one. It stretches over the row's full height, which makes the whole 48 points
  // pressable.
  return (
    <View style={styles.row}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {!!description && (
        <Side style={styles.side} {...(onMore && { onPress: onMore })}>
          <Text style={styles.description}>{description}</Text>
          {onMore && <Icon name="arrow-forward" size={14} color={colors.textFaint} />}
        </Side>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 48,
    marginTop: space.small,
    paddingLeft: space.medium,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  title: { fontSize: fontSize.title, fontWeight: '700', color: colors.text },
  side: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: space.medium,
  },
  description: { fontSize: fontSize.small, color: colors.textFaint },
});
