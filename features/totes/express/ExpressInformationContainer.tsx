/*
 * Shows how far one parcel has come, or a picture with a text when there is nothing to tell. The
 * container picks the tracking number from the route params and mounts `Journey` just when there
 * is one, so without a number nothing is asked. `Journey` gets its answer from `useShipment`,
 * leaves the drawing to `Awaited` until something is found or known to be missing, and then lays
 * out company, address and scans. A number without scans ends in the same `NoNews` block as no
 * number at all.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { colors, fontSize, space } from '@/common/theme';
import { Line } from '@/common/ui/Line';
import { Awaited } from '@/common/ui/layers/Awaited';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import { toteLook } from '../parts/toteLook';
import type { ExpressParams } from '../routes';
import { ExpressAddressLine, ScanRow } from './timeline';
import { useShipment } from './useShipment';

/**
 * Stands in for two cases: no number and no known reason for it, and a number that has no scans
 * yet.
 */
const NO_NEWS = '暂无物流信息\n因揽件和扫描快递需要时间\n快递信息通常会延迟几个小时显示';

/** Why a return has no tracking number. */
const PLACEHOLDERS = new Map([
  ['waiting_in_transit', '等待预约取件'],
  ['complete_without_routes', '仓库已收货,缺少物流信息'],
  ['complete_without_shipping_code', '仓库已收货,未填写快递单号\n缺少物流信息'],
  ['incomplete_without_shipping_code', '仓库尚未收货,未填写快递单号\n缺少物流信息'],
  ['only_missing_routes', '缺少物流信息'],
]);

/** Where a parcel is: a tote on its way out or back, or a mall order. */
export default function ExpressInformationContainer({ route }: ScreenProps<'ExpressInformation'>) {
  // The screen can be opened without params. Then there is no code and no reason, and NO_NEWS is
  // shown.
  const params = route.params ?? {};
  const { isReturnExpressInformation: isReturn, returnShippingSummary: summary } = params;
  // A return takes its number from the summary alone; a `tracking_code` in the params is ignored
  // then.
  const code = isReturn ? summary?.shipping_code : params.tracking_code;
  // Falsy for anything but a return with a known placeholder, so that `reason || NO_NEWS` falls
  // back to the general text. 'only_missing_routes' gives '缺少物流信息'; a key that the map lacks gives
  // NO_NEWS. With a number present the reason is not shown.
  const reason = isReturn && PLACEHOLDERS.get(summary?.placeholder ?? '');

  return (
    <TitledScreen hasBottomLine={false}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text role="heading" style={styles.heading}>
          {isReturn ? '查看返程物流' : '查看物流'}
        </Text>
        {code ? <Journey code={code} params={params} /> : <NoNews text={reason || NO_NEWS} />}
      </ScrollView>
    </TitledScreen>
  );
}

/**
 * A component of its own because `useShipment` is a hook and may not be called conditionally: the
 * container decides by mounting it.
 */
function Journey({ code, params }: { code: string; params: ExpressParams }) {
  const answer = useShipment(code, params);
  // 'missing' passes this guard with nothing found. The empty object below then stands in for the
  // shipment, `scans` becomes an empty list, and NoNews is drawn.
  if (!answer.found && answer.status !== 'missing') return <Awaited answer={answer} />;

  const { company, address, scans = [] } = answer.found ?? {};
  // Of a return only the way is known.
  const isReturn = params.isReturnExpressInformation;
  // Nothing sorts the scans here: the one at place 0 is drawn as the latest, so they have to
  // arrive newest first. A single scan is first and last at once, which gives it the accented
  // marker and no line.
  return (
    <>
      {company && !isReturn && (
        <View style={[toteLook.row, styles.company]}>
          <Line at="bottom" />
          <AppImage source={{ uri: company.icon }} style={styles.icon} />
          <View style={toteLook.fill}>
            <Text style={styles.fact}>快递公司: {company.name}</Text>
            <Text selectable style={styles.fact}>
              快递单号: {code}
            </Text>
          </View>
        </View>
      )}
      {address && !isReturn && <ExpressAddressLine address={address} />}
      {scans.map((scan, place) => (
        <ScanRow
          key={place}
          scan={scan}
          isFirst={place === 0}
          isLast={place === scans.length - 1}
        />
      ))}
      {scans.length === 0 && <NoNews text={NO_NEWS} />}
    </>
  );
}

const NoNews = ({ text }: { text: string }) => (
  <View style={styles.empty}>
    <AppImage source={require('@/assets/images/tote_tab/parcel.webp')} style={styles.parcel} />
    <Text style={styles.emptyText}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  content: { paddingHorizontal: space.large, paddingBottom: space.large },
  heading: { marginTop: 8, marginBottom: 24, fontSize: 24, fontWeight: '700', color: colors.text },
  company: {
    gap: 12,
    marginBottom: 20,
    paddingBottom: 20 + StyleSheet.hairlineWidth,
  },
  icon: { width: 34, height: 34, borderRadius: 17 },
  fact: { fontSize: 13, lineHeight: 20, color: colors.text },
  empty: { alignItems: 'center', gap: 20, paddingTop: 80 },
  parcel: { width: 88, height: 61 },
  emptyText: {
    fontSize: fontSize.body,
    lineHeight: 24,
    textAlign: 'center',
    color: colors.textFaint,
  },
});
