/*
 * Draws one past tote as a card: date and stars, a strip of its items, and a row of buttons. The
 * whole card opens the tote's rating details, while the shop and logistics buttons have
 * destinations of their own. Whether a reward is still on offer is worked out once and steers both
 * the banner and the last button's title.
 */
import { useNavigation } from '@react-navigation/native';
import range from 'lodash/range';
import { memo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isFreePurchase, isPurchased } from '@/common/totes/toteItems';
import { SmallButton } from '@/common/ui/buttons/SmallButton';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';
import { Column } from '@/common/viewability/Column';
import { formatDate } from '@/platform/clocks';
import { sortToteProducts } from '@/stores/product/sortToteProducts';
import { CARD_PADDING, toteLook } from '../parts/toteLook';
import type { PastTote } from './PastTote';
import { PastToteProductItem } from './PastToteProductItem';
import { RatingTipsBanner } from './RatingTipsBanner';

interface Props {
  tote: PastTote;
  /** The tab's card also has the rating banner and the way to the return's logistics. */
  isOnTab?: boolean;
  /** She has earned the reward since the record was loaded. */
  isRewarded?: boolean;
}

/**
 * Memoised, so a list that renders again redraws just the cards whose props changed. That is why
 * isRewarded comes in as a plain boolean for this tote and not as the list of all rewarded ids.
 */
export const PastToteCard = memo(({ tote, isOnTab, isRewarded }: Props) => {
  const navigation = useNavigation();
  const { id: toteId, tote_rating, return_shipping_summary: returnShippingSummary } = tote;
  // All three must hold: the guide flag, an incentive on the record, and no reward earned since it
  // was loaded. Boolean keeps a null or an object from the record out of the JSX conditions.
  const offersReward = Boolean(
    tote.display_rate_incentive_guide && tote.rating_incentive && !isRewarded,
  );
  const orderedOn = formatDate(tote.locked_at, 'YYYY-M-D');
  // Drops the items that count as a free purchase unless she did buy them; everything else stays,
  // in the sorted order. A tote without products gives an empty strip.
  const items = sortToteProducts(tote.tote_products ?? []).filter(
    (item) => !isFreePurchase(item.product) || isPurchased(item),
  );

  return (
    <Touchable
      testID={`past-tote-${toteId}`}
      // As one element for a screen reader it would hide the buttons inside.
      accessible={false}
      style={[toteLook.card, styles.card]}
      onPress={() => navigation.navigate('ToteRatingDetails', { toteId })}
    >
      {isOnTab && offersReward && <RatingTipsBanner tote={tote} />}
      <View style={[toteLook.row, styles.head]}>
        <Text style={[toteLook.note, toteLook.fill]}>{orderedOn && `下单时间：${orderedOn}`}</Text>
        {tote_rating && <Stars rating={tote_rating.rating ?? 0} />}
      </View>
      <ScrollView
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      >
        {items.map((item, place) => (
          <PastToteProductItem key={place} toteId={toteId} item={item} />
        ))}
      </ScrollView>
      <View style={styles.buttons}>
        <SmallButton
          title="去商城购买"
          onPress={() =>
            navigation.navigate('MallCollection', { column: Column.MallRentedProducts })
          }
        />
        {isOnTab && returnShippingSummary && (
          <SmallButton
            title="查看返程物流"
            onPress={() =>
              navigation.navigate('ExpressInformation', {
                isReturnExpressInformation: true,
                toteId,
                returnShippingSummary,
              })
            }
          />
        )}
        <SmallButton title={offersReward ? '评价得奖励' : '查看评价'} look="filled" />
      </View>
    </Touchable>
  );
});

/**
 * Always five stars, counted from 0: a rating of 3 makes stars 0, 1 and 2 gold and the last two
 * grey. The caller passes 0 for a null rating, which leaves all five grey. A screen reader gets
 * the number from the label instead of five characters.
 */
function Stars({ rating }: { rating: number }) {
  return (
    <Text role="img" aria-label={`${rating}星`} style={styles.stars}>
      {range(5).map((star) => (
        <Text key={star} style={star < rating ? styles.gold : styles.grey}>
          ★
        </Text>
      ))}
    </Text>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 12, overflow: 'hidden' },
  head: { height: 46, paddingHorizontal: CARD_PADDING },
  stars: { fontSize: 13, letterSpacing: 2 },
  gold: { color: '#f3bf78' },
  grey: { color: '#e4e4e4' },
  strip: { gap: 8, paddingHorizontal: CARD_PADDING },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8, padding: CARD_PADDING },
});
