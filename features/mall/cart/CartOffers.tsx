/*
 * Lists what the last price preview offers for the cart: discount hints, coupon codes and gifts.
 * The preview is read through `CartVisit` from `mallStore`, so the offers follow each new price
 * answer, and those of an earlier visit can show before the first one comes. Every part of a
 * preview may be missing, and a part without content takes no room. With none of the three,
 * nothing is drawn at all.
 */
import compact from 'lodash/compact';
import { observer } from 'mobx-react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { colors, fontSize, space } from '@/common/theme';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { SmallTag } from '../SmallTag';
import type { CartVisit } from './CartVisit';
import { getGiftEntries } from './giftEntries';
import { MallGiftPlanItem } from './MallGiftPlanItem';

interface Props {
  cart: CartVisit;
  navigation: AppNavigation;
}

/** The head of the cart: the discounts, coupons and gifts that its preview names. */
export const CartOffers = observer(({ cart, navigation }: Props) => {
  const { preview } = cart;
  if (!preview) return null;

  // This hint has two uses: it is the first of the benefits, and its presence changes the coupons'
  // label from "优惠" to "折后".
  const tieredHint = preview.tiered_discount?.hint;
  // `compact` drops missing and empty hints, so a single one stands without a comma and none gives
  // an empty string, which hides the row.
  const benefits = compact([tieredHint, preview.shipping_fee_discount?.hint]).join('，');
  // Either list may be null. The valid codes come first, so they are seen without scrolling
  // sideways.
  const codes = [...(preview.valid_promo_codes ?? []), ...(preview.invalid_promo_codes ?? [])];
  const gifts = getGiftEntries(preview);
  const giftHint = preview.gift_operation_plan_calculator?.hint;
  // `giftHint` isn't asked here because it only introduces gifts: without any, its row stays away
  // too. Leaving early also spares the screen an empty white block with padding.
  if (!benefits && codes.length === 0 && gifts.length === 0) return null;

  return (
    <View style={styles.offers}>
      {!!benefits && <Hint tag="福利" text={benefits} />}
      {codes.length > 0 && (
        <View style={styles.row}>
          <Text style={styles.label}>{`${tieredHint ? '折后' : '优惠'}\n用券`}</Text>
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.tickets}
          >
            {codes.map((code, place) => (
              <AppImage
                key={place}
                source={require('@/assets/images/mall/coupon_ticket.svg')}
                resizeMode="stretch"
                description=""
                style={styles.ticket}
              >
                <Text style={styles.scope}>全品类</Text>
                <Text style={styles.worth}>
                  {code.mini_purchase_amount}减{code.discount_amount}
                </Text>
              </AppImage>
            ))}
          </ScrollView>
        </View>
      )}
      {gifts.length > 0 && !!giftHint && <Hint tag="免费领" text={giftHint} />}
      {gifts.length > 0 && (
        <View style={styles.gifts}>
          {gifts.map((entry, place) => (
            <MallGiftPlanItem key={place} entry={entry} navigation={navigation} />
          ))}
        </View>
      )}
    </View>
  );
});

/**
 * The text takes the width that the tag leaves and wraps there, as its style has `flex: 1`.
 */
function Hint({ tag, text }: { tag: string; text: string }) {
  return (
    <View style={styles.row}>
      <SmallTag text={tag} />
      <Text style={styles.hint}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  offers: { gap: 12, marginBottom: 12, paddingVertical: 14, backgroundColor: colors.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.small, paddingLeft: space.medium },
  hint: { flex: 1, paddingRight: space.medium, fontSize: fontSize.small, color: colors.text },
  label: {
    flexShrink: 0,
    fontSize: fontSize.small,
    lineHeight: 16,
    fontWeight: '700',
    color: colors.accent,
  },
  tickets: { gap: space.small, paddingRight: space.medium },
  ticket: { width: 84, height: 38, alignItems: 'center', justifyContent: 'center' },
  scope: { position: 'relative', fontSize: 9, color: colors.accent },
  worth: {
    position: 'relative',
    fontSize: fontSize.small,
    fontWeight: '700',
    color: colors.accent,
  },
  gifts: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleSize(9), paddingLeft: space.medium },
});
