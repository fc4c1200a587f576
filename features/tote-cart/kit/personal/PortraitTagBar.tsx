/*
 * Draws a scrolling row of tags: age range, dress code and sizes as plain facts, then her
 * favourite styles in one tag. Whether a Tag can be pressed and shows an arrow depends only on its
 * having an onPress. The styles tag is the one that gets it, and it opens FavoriteStylePanel.
 */
import compact from 'lodash/compact';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Icon } from '@/common/ui/pictures/Icon';
import { SizeText } from '@/common/ui/text/SizeText';
import { rootStores } from '@/stores';
import { FavoriteStylePanel } from './FavoriteStylePanel';
import type { PortraitCloset } from './getCollectionGroups';

interface Props {
  data: Pick<PortraitCloset, 'age_range' | 'dress_code' | 'portrait_styles'>;
  sizes: readonly string[];
}

/** What the closet was picked by. Only her styles can be changed here. */
export function PortraitTagBar({ data: { age_range, dress_code, portrait_styles }, sizes }: Props) {
  // compact drops false, undefined and empty values, so a missing fact leaves no tag behind. A
  // dress code with the key 'none' gives false, and the sizes S and M become 'S,M码'.
  const facts = compact([
    age_range?.display_name,
    dress_code?.key !== 'none' && dress_code?.display_name,
    sizes.length > 0 && `${sizes.join()}码`,
  ]);
  // An empty list joins to an empty string and a missing one gives undefined; both leave the tag
  // out.
  const favourites = portrait_styles?.map(({ display_name }) => display_name).join(' ');
  // With neither facts nor styles the whole row goes, so that no empty strip takes up space.
  if (facts.length === 0 && !favourites) return null;

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {facts.map((fact, place) => (
        <Tag key={place} text={fact} />
      ))}
      {!!favourites && (
        <Tag text={favourites} onPress={() => rootStores.panelStore.show(<FavoriteStylePanel />)} />
      )}
    </ScrollView>
  );
}

function Tag({ text, onPress }: { text: string; onPress?(): void }) {
  return (
    <Touchable disabled={!onPress} style={styles.tag} onPress={onPress}>
      <View style={styles.pill}>
        <SizeText style={styles.text}>{text}</SizeText>
        {onPress && <Icon name="arrow-down" size={16} color={colors.accent} style={styles.arrow} />}
      </View>
      <View style={styles.pointer} />
    </Touchable>
  );
}

/**
 * Shared by the pill and its pointer, which have to match to look like one outline.
 */
const OUTLINE = '#f3b9ad';

/**
 * The pointer is a small square turned by 45 degrees, so its right and bottom borders form a tip
 * that points down. The margin of -3.5 pulls it over the pill's lower border, where its white fill
 * hides the line between them.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: space.medium, gap: space.small },
  tag: { paddingTop: 12, paddingBottom: 6, alignItems: 'center' },
  pill: {
    height: 26,
    paddingHorizontal: 10,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 13,
    borderColor: OUTLINE,
    backgroundColor: colors.white,
  },
  text: { fontSize: fontSize.small, color: colors.accent },
  arrow: { marginRight: -4 },
  pointer: {
    width: 6,
    height: 6,
    marginTop: -3.5,
    borderRightWidth: 1,
    borderBottomWidth: 1,
    borderColor: OUTLINE,
    backgroundColor: colors.white,
    transform: [{ rotate: '45deg' }],
  },
});
