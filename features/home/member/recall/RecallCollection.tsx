/*
 * Draws a card with a heading and a sideways strip of garment pictures from one topic. Its two
 * ways out differ: the link navigates to the whole collection with the offer's own sort, while a
 * tapped picture pushes the details of that garment. Both hand over the same column value.
 */
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { colors, fontSize } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import { Column } from '@/common/viewability/Column';
import { touchSlop } from '@/platform/gestures/touchSlop';
import type { RecallTopic } from '@/stores/catalogue/CollectionsStore';
import { GarmentPicture } from '../../sections/GarmentPicture';
import { sectionStyles } from '../../sections/sectionStyles';
import { RECALL_SORT } from './RECALL_SORT';

interface Props {
  data: RecallTopic;
  navigation: AppNavigation;
  /**
   * Comes last in the card's style list, so what the parent gives here wins over the shared card
   * style and the local one.
   */
  style?: StyleProp<ViewStyle>;
}

/** Garments to come back for. */
export function RecallCollection({ data, navigation, style }: Props) {
  const column = Column.RecallCollection;
  const openAll = () =>
    navigation.navigate('Collection', { collection: data, column, sort: RECALL_SORT });

  // Without products the optional chain maps nothing, and the heading and its link stand over an
  // empty strip. A garment without photos still gets its place, 88 wide, with an undefined uri.
  // The id is the key, so it must be unique within a topic.
  return (
    <View style={[sectionStyles.card, styles.card, style]}>
      <View style={styles.heading}>
        <Text role="heading" style={styles.title}>
          回归精选美衣
        </Text>
        <Touchable {...touchSlop(12)} style={styles.link} onPress={openAll}>
          <Text style={styles.linkText}>查看全部</Text>
          <Icon name="arrow-forward" size={14} color={colors.textFaint} />
        </Touchable>
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      >
        {data.products?.map((item) => (
          <Touchable
            key={item.id}
            aria-label={item.title ?? undefined}
            onPress={() => navigation.push('Details', { item, column })}
          >
            <GarmentPicture uri={item.catalogue_photos?.[0]?.medium_url} width={88} />
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The strip pads its content and not the ScrollView, so the first garment starts in line with the
 * heading and yet scrolls out past that line.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: 16, gap: 12 },
  heading: { paddingHorizontal: 16, flexDirection: 'row', justifyContent: 'space-between' },
  title: { fontSize: fontSize.large, fontWeight: '700', color: colors.text },
  link: { flexDirection: 'row', alignItems: 'center' },
  linkText: { fontSize: fontSize.small, color: colors.textFaint },
  strip: { paddingHorizontal: 16, gap: 8 },
});
