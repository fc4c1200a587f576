/*
 * Lets her choose which garments of a tote to buy, shows what they cost after discounts, and
 * starts the payment. useBuyClothes holds the selection, the price preview and the state of the
 * payment; this screen only draws them and passes her taps back. Each change of the selection
 * shows up in the list of chosen garments and in the subtotal, while the total comes from the
 * preview. The pay bar stays in place even while the rest is still loading.
 */
import { observer } from 'mobx-react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { guideTarget } from '@/common/guides/guideTargets';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { colors, fontSize, space } from '@/common/theme';
import { Awaited } from '@/common/ui/layers/Awaited';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import { useIsAfter } from '@/common/useIsAfter';
import { priceText, totalYuan } from '@/common/yuan';
import { Discounts, openPromoCodes } from '../checkout/Discounts';
import { PayBar } from '../checkout/PayBar';
import { PriceLine, TotalLine } from '../checkout/PriceLine';
import { Section, sectionStyles } from '../checkout/Section';
import { TotePromotionCard } from '../kit/TotePromotionCard';
import { WaitingItems } from '../kit/WaitingItems';
import { BuyableItems } from './BuyableItems';
import { PurchaseItemCard } from './PurchaseItemCard';
import { PurchaseNotes } from './PurchaseNotes';
import { ToteTransactionPromoCodes, useTotePromoCodes } from './ToteTransactionPromoCodes';
import { useBuyClothes } from './useBuyClothes';

/** Codes that came after her garments would push them down. */
const PATIENCE_MS = 3000;

/**
 * As an observer it renders again when MobX state that it reads changes, such as the state of the
 * payment.
 */
export default observer(function ToteBuyClothesContainer({
  navigation,
  route,
}: ScreenProps<'ToteBuyClothes'>) {
  const buying = useBuyClothes(route.params.toteProduct, navigation);
  const { first, selected, preview } = buying;
  const { offer, totalDiscount } = preview;
  // Undefined while unknown, but an empty list once it is known that she has none. Only the first
  // holds the screen back.
  const codes = useTotePromoCodes();
  const isLate = useIsAfter(PATIENCE_MS);
  // The offer is a must; the codes are waited for only until PATIENCE_MS is over. With the offer
  // after 1 second and no codes, the garments appear at 3 seconds.
  const isKnown = !!offer && (!!codes || isLate);
  // Once a paid price is set it wins over the preview, which could still change. The ?? lets a
  // price of 0 stand, and null reads as still being calculated.
  const price = buying.paidPrice ?? preview.shownPrice;
  // The discount tier that she has reached, if any. Its name is the last choice for the hint,
  // after the two hints on what she could still get.
  const tier = offer?.preview?.tiered_percent_discount;
  // At the last tier too, as her garments below would jump up under her finger.
  const hint =
    offer?.tiered_percent_hint ||
    offer?.next_promo_code_hint ||
    (tier && `已享${tier.display_name}`);
  // Before any discount, from the garments' modified prices. With nothing selected the line below
  // shows 0 instead of this sum.
  const subtotal = totalYuan(selected.map((item) => item.transition_info?.modified_price));

  // The codes can be opened only while buying.mayChange holds, so that a tap on them can't alter a
  // purchase at the wrong moment.
  return (
    <TitledScreen title="折扣购买">
      <View {...guideTarget('purchase page')} style={styles.page}>
        {isKnown ? (
          <ScrollView style={sectionStyles.page}>
            {!!hint && <Text style={styles.hint}>{hint}</Text>}
            {!!(offer?.tiered_percent_hint || tier) && !!codes && (
              <ToteTransactionPromoCodes codes={codes} />
            )}
            <BuyableItems first={first} selected={selected} onToggle={buying.toggle} />
            <Section style={sectionStyles.items}>
              <Text style={styles.heading}>已选购的商品</Text>
              {selected.map((item) => (
                <PurchaseItemCard
                  key={item.id}
                  product={item.product}
                  overdue={item.overdue_total_amount}
                  size={item.product_size?.size_abbreviation}
                  modifiedPrice={item.transition_info?.modified_price}
                />
              ))}
              <TotePromotionCard data={offer?.operation_plans} spaceBetween={16} />
            </Section>
            <Section>
              <PriceLine label="商品小计" value={priceText(selected.length > 0 ? subtotal : 0)} />
              {offer && (
                <>
                  <Discounts
                    preview={preview}
                    onOpenCodes={() => buying.mayChange && openPromoCodes(navigation, preview)}
                  />
                  <TotalLine
                    saved={totalDiscount !== 0 && `已优惠 ¥${totalDiscount}`}
                    total={`合计 ${price === null ? '计算中...' : `¥${price}`}`}
                  />
                </>
              )}
            </Section>
            <PurchaseNotes />
          </ScrollView>
        ) : (
          <Awaited answer={preview.search} waiting={<WaitingItems />} />
        )}
      </View>
      <PayBar label="合计:" price={price} state={buying.state} isCovered onPay={buying.pay} />
    </TitledScreen>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1 },
  hint: {
    paddingHorizontal: space.medium,
    paddingVertical: 9,
    fontSize: fontSize.small,
    color: colors.accent,
    backgroundColor: colors.tint,
  },
  heading: { fontSize: 15, fontWeight: '600', color: colors.text },
});
