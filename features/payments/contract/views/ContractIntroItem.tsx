/*
 * Lays out one titled entry of the contract texts, with a logo beside it if there is one. Bold
 * parts of the description are set in gold.
 */
import { StyleSheet, View } from 'react-native';
import { colors, space } from '@/common/theme';
import { AppImage, type PictureSource } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';
import type { Segment } from '../contractTexts';
import { GOLD, Segments } from '../Segments';

interface Props {
  /**
   * Optional: without it the words take the whole row, as in the list of questions.
   */
  logo?: PictureSource;
  title: string;
  description: readonly Segment[];
}

export function ContractIntroItem({ logo, title, description }: Props) {
  return (
    <View style={styles.row}>
      {!!logo && <AppImage source={logo} resizeMode="contain" style={styles.logo} />}
      <View style={styles.words}>
        <Text style={styles.title}>{title}</Text>
        <Segments segments={description} boldColor={GOLD} />
      </View>
    </View>
  );
}

/**
 * `flex: 1` on the words gives them the width the logo leaves, so long descriptions wrap instead
 * of running out of the row.
 */
const styles = StyleSheet.create({
  row: {
    paddingHorizontal: space.large,
    paddingVertical: 14,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.medium,
  },
  logo: { width: 48, height: 48 },
  words: { flex: 1, gap: 4 },
  title: { fontSize: 15, fontWeight: '700', color: colors.text },
});
