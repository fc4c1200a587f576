/*
 * Turns operation plans into a column of items through `toPromotionItems`. An image becomes a
 * banner that can be tapped, and anything else a line with a label and its text. It keeps no
 * state, and a tap on a banner leads to the `WebPage` screen.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { colors, fontSize } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { getAdoptiveImageHeight } from '@/common/ui/pictures/getAdoptiveImageHeight';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import type { Maybe } from '@/stores/records';
import { type OperationPlan, PromotionType, toPromotionItems } from './toPromotionItems';

interface Props {
  data: Maybe<readonly OperationPlan[]>;
  /**
   * The gap between items. `containerStyle` comes after it in the style list, so a `gap` given
   * there wins.
   */
  spaceBetween?: number;
  /**
   * Goes on each item, banner or line, while `containerStyle` goes on the column around them.
   */
  itemContainerStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** For the banners' links. */
  navigation?: Pick<AppNavigation, 'navigate'>;
}

/** The promotions that run for a tote or a purchase, as banners or labelled lines. */
export function TotePromotionCard(props: Props) {
  const { data, spaceBetween = 4, itemContainerStyle, containerStyle, navigation } = props;
  // Null, undefined and an empty list all draw nothing, so no empty container takes up room in the
  // parent's layout.
  if (!data?.length) return null;

  // A banner without a link, or a card without `navigation`, can still be tapped, but nothing
  // happens.
  const open = (uri: Maybe<string>) =>
    uri && navigation?.navigate('WebPage', { uri, hideShareButton: true });

  return (
    <View style={[{ gap: spaceBetween }, containerStyle]}>
      {toPromotionItems(data).map((item, place) => (
        <View key={place} style={[styles.item, itemContainerStyle]}>
          {item.type === PromotionType.image ? (
            <Touchable aria-label="优惠活动" onPress={() => open(item.linkUrl)}>
              <AppImage
                unCompress
                source={{ uri: item.url }}
                style={{ height: getAdoptiveImageHeight(item.width, item.height, scaleSize(311)) }}
              />
            </Touchable>
          ) : (
            <View style={styles.line}>
              <Text numberOfLines={1} style={styles.label}>
                {item.label}
              </Text>
              <Text style={styles.content}>{item.content}</Text>
            </View>
          )}
        </View>
      ))}
    </View>
  );
}

/**
 * The label's width is fixed so that the texts of all lines start at the same place: 58 and the
 * gap of 30 put them 88 from the left. A long label is cut to one line, while the content wraps.
 */
const styles = StyleSheet.create({
  item: { width: '100%', overflow: 'hidden' },
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: 30 },
  label: {
    width: 58,
    fontSize: 10,
    lineHeight: 17,
    color: colors.accent,
    textAlign: 'center',
    backgroundColor: colors.tint,
  },
  content: { flex: 1, fontSize: fontSize.small, lineHeight: 17, color: colors.textFaint },
});
