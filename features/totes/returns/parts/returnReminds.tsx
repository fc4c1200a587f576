/*
 * Puts together the numbered instructions under each way of returning, by courier or by her own
 * parcel. Both exported components only choose the lines; `ToteReturnRemind` lays them out alike.
 * The numbers are part of the texts, so adding or removing a line means renumbering the rest by
 * hand.
 */
import { StyleSheet, View } from 'react-native';
import { space } from '@/common/theme';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';
import type { CurrentTote } from '@/stores/orders/TotesStore';
import { toteLook } from '../../parts/toteLook';
import { returnLook } from './returnLook';

export function PickupRemind(props: { isOnlyReturnToteFreeProduct?: boolean }) {
  // Only the second line varies: for free items alone it asks for clothes with their tags intact,
  // otherwise for clothes and accessories.
  const lines = [
    '1、预约归还无需快递费用，取件时间范围以页面显示为准',
    props.isOnlyReturnToteFreeProduct
      ? '2、快递小哥上门时请将保留有完整吊牌的衣服装进快递袋交给他即可，请注意不要遗漏自己的物品在衣服里'
      : '2、快递小哥上门时请将要归还的衣服和配饰装进袋子里交给他即可，请注意不要遗漏自己的物品在衣服里',
    '3、无需快递小哥额外包装商品，以免产生包装服务费',
    '4、由于国家相关部门要求实施快递实名制，所以在快递小哥上门时可能需要登记身份证号码',
  ];
  return <ToteReturnRemind title="预约快递上门取件说明" lines={lines} />;
}

export function SelfDeliveryRemind({ tote }: { tote: CurrentTote }) {
  // Any vendor but `jd_express`, a missing one included, gets the other carrier's wording in both
  // lines that name one.
  const isJd = tote.return_shipping_vendor === 'jd_express';
  // A description from the service replaces the second line whole, so it has to bring its own
  // number. An empty one falls back to the built text.
  const lines = [
    isJd
      ? '1、选择自寄后，可以自行联系京东寄回'
      : '1、选择自寄后，可以自行联系顺丰或者使用丰巢智能柜寄回',
    tote.scheduled_self_description ||
      `2、请寄回平台指定的地址并选择${isJd ? '京东' : '顺丰'}到付，暂不接受其他快递`,
    '3、寄出后请务必输入快递单号，否则将被视为没有通过平台归还，产生20元/次的物流费用，并可能导致产生商品滞还金等费用',
  ];
  return <ToteReturnRemind title="自行寄回说明" lines={lines} />;
}

/** Closes the address above it with an envelope's edge, and says what she should know. */
function ToteReturnRemind({ title, lines }: { title: string; lines: string[] }) {
  // Each line is its own key, so no two lines of one list may be the same.
  return (
    <>
      <AppImage
        source={require('@/assets/images/tote_cart/airmail_stripe.svg')}
        description=""
        resizeMode="stretch"
        style={styles.stripe}
      />
      <View style={returnLook.gap} />
      <View style={styles.remind}>
        <Text style={toteLook.title}>{title}</Text>
        {lines.map((line) => (
          <Text key={line} style={returnLook.hint}>
            {line}
          </Text>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  stripe: { height: 3 },
  remind: { gap: space.small, padding: space.medium, paddingBottom: space.large },
});
