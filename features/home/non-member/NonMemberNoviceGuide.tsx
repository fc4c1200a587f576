/*
 * Lists the benefits of a membership as short texts with dots, and below them shows pictures of
 * the rental process. The texts come from copyWritingStore or, failing that, from a built-in list.
 * The pictures are a banner group that HomeBannerGroup loads into bannerHomeStore and that is read
 * back from there, so the observer redraws when either store changes.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { colors, radius } from '@/common/theme';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';
import type { FeedProps } from '../feed/Section';
import { HomeBannerGroup } from '../sections/banners/HomeBannerGroup';
import { sectionStyles } from '../sections/sectionStyles';

/**
 * Shown while the store has no texts, so the row above the pictures is not left blank.
 */
const DEFAULT_BENEFITS = ['包月租衣', '每次多至6件衣服+4件配饰', '往返包邮'];

/** What a membership brings, and how renting goes. */
export const NonMemberNoviceGuide = observer(({ navigation, route }: FeedProps) => {
  const { bannerHomeStore, copyWritingStore } = rootStores;
  // May be undefined if the page's copy is absent. The length test below treats that and an empty
  // list alike.
  const benefits = copyWritingStore.non_subscriber_home_page?.subscription_benfits;

  return (
    <View style={styles.guide}>
      <View style={styles.benefits}>
        {(benefits?.length ? benefits : DEFAULT_BENEFITS).map((benefit, place) => (
          <View key={place} style={styles.benefit}>
            <View style={styles.dot} />
            <Text style={styles.text}>{benefit}</Text>
          </View>
        ))}
      </View>
      <HomeBannerGroup
        navigation={navigation}
        route={route}
        bannerType="non_subscriber_home_rental_process_5_9"
        bannerData={bannerHomeStore.nonSubscriberHomeRentalProcess}
        vertical
        style={[sectionStyles.card, styles.card]}
        contentContainerStyle={styles.picture}
      />
    </View>
  );
});

/**
 * Both limits of the picture are 1.5 times its design size (343 to 514.5, 92 to 138), so it keeps
 * its shape on wide screens. Change them together.
 */
const styles = StyleSheet.create({
  guide: { alignItems: 'center' },
  benefits: {
    width: scaleSize(320, { max: 600 }),
    paddingVertical: 16,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
  },
  benefit: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  dot: { width: 5, height: 5, borderRadius: 3, backgroundColor: '#6dbd8b' },
  text: { fontSize: 11, color: colors.textSoft },
  card: { width: 'auto' },
  picture: {
    width: scaleSize(343, { max: 514.5 }),
    height: scaleSize(92, { max: 138 }),
    borderRadius: radius.medium,
  },
});
