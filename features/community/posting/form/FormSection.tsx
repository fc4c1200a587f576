/*
 * Draws one titled block of the form: a head row of icon, title and an optional element, then the
 * children below it. The title's flexGrow pushes that element to the right end of the row.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';

/**
 * The icon is a number because requiring a bundled image gives an asset id in React Native.
 */
type Props = PropsWithChildren<{ icon: number; title: string; beside?: ReactNode }>;

/** A line parts it from what stands above. */
export function FormSection({ icon, title, beside, children }: Props) {
  return (
    <View>
      <View style={styles.head}>
        <AppImage source={icon} description="" style={styles.icon} />
        <Text style={styles.title}>{title}</Text>
        {beside}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    height: 54,
    marginHorizontal: space.medium,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    borderTopWidth: 1,
    borderColor: colors.line,
  },
  icon: { width: 18, height: 18 },
  title: { flexGrow: 1, fontSize: fontSize.body, fontWeight: '500', color: colors.text },
});
