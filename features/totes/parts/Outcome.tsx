/*
 * Stacks a success mark, a title, an optional note and the caller's children, centred across the
 * page and starting near its top.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';
import type { Maybe } from '@/stores/records';

/**
 * markSize is both the width and the height of the mark.
 */
type Props = PropsWithChildren<{ title: string; note?: Maybe<string>; markSize?: number }>;

/** Fills a screen that says: it is done. */
export function Outcome({ title, note, markSize = 64, children }: Props) {
  // The !! turns an empty note into false, as a bare string must not land in a View outside a
  // Text.
  return (
    <View style={styles.page}>
      <AppImage
        source={require('@/assets/images/alert/contract_success.svg')}
        description=""
        style={{ width: markSize, height: markSize }}
      />
      <Text style={styles.title}>{title}</Text>
      {!!note && <Text style={styles.note}>{note}</Text>}
      {children}
    </View>
  );
}

/**
 * flexGrow lets the page fill a taller parent and still grow with its content.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', paddingTop: 56 },
  title: {
    marginTop: space.medium,
    fontSize: fontSize.title,
    minHeight: 26,
    lineHeight: 26,
    fontWeight: '700',
    color: colors.text,
  },
  note: {
    width: 230,
    marginTop: space.small,
    fontSize: fontSize.small,
    lineHeight: 20,
    textAlign: 'center',
    color: colors.textFaint,
  },
});
