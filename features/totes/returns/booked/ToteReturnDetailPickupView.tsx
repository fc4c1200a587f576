/*
 * Shows a booked courier pickup: a notice on its state, the time and the sender, the tracking
 * number, and then the items to return. All of it is read from the BookedReturn passed in; the
 * view keeps no state. The closing hint hangs on mayBookPickup, the same flag by which
 * getDetailButtons disables the change button in the pickup view, so the hint explains that
 * button.
 */
import { StyleSheet, View } from 'react-native';
import { colors, space } from '@/common/theme';
import { PhoneLinkText } from '@/common/ui/text/PhoneLinkText';
import { Text } from '@/common/ui/text/Text';
import type { Maybe } from '@/stores/records';
import { addressText } from '../../kit/addressTexts';
import { returnTimeString } from '../../kit/returnTimeString';
import { toteLook } from '../../parts/toteLook';
import { returnLook } from '../parts/returnLook';
import type { BookedReturn } from './bookedReturn';
import { ReturnItems } from './ReturnItems';

export function ToteReturnDetailPickupView({ booked }: { booked: BookedReturn }) {
  // The pickup may be missing, so the rows read it with optional access and the address is built
  // from an empty record instead. The notice and the service phone are left out when they have no
  // text.
  const { pickup } = booked;
  // The tracking number falls back with || and not ??, so an empty string shows the placeholder
  // just as a missing one does. The service phone does not use Row, because its value has to be a
  // PhoneLinkText.
  return (
    <>
      <View style={returnLook.section}>
        <Text style={returnLook.heading}>预约信息</Text>
        {!!pickup?.order_state_desc && (
          <PhoneLinkText style={[toteLook.greyBox, toteLook.note, styles.notice]}>
            {pickup.order_state_desc}
          </PhoneLinkText>
        )}
        <View style={[toteLook.greyBox, styles.box]}>
          <Row label="上门时间" value={returnTimeString(pickup?.requested_pickup_at)} />
          <Row label="寄件人" value={pickup?.full_name} />
          <Row label="手机号码" value={pickup?.telephone} />
          <Row label="寄件地址" value={addressText(pickup ?? {})} />
        </View>
        <View style={[toteLook.greyBox, styles.box]}>
          <Row label="快递单号" value={pickup?.shipping_code || '暂无快递单号'} />
          {!!pickup?.express_service_telephone && (
            <View style={styles.row}>
              <Text style={styles.label}>客服电话</Text>
              <PhoneLinkText style={styles.value} textStyle={styles.accented}>
                {pickup.express_service_telephone}
              </PhoneLinkText>
            </View>
          )}
        </View>
      </View>
      <ReturnItems booked={booked} />
      {!booked.mayBookPickup && (
        <Text style={[returnLook.hint, styles.foot]}>
          {'你已更改过一次，不能再次修改预约信息\n如需帮助请联系客服或自行寄回'}
        </Text>
      )}
    </>
  );
}

/**
 * The fixed label width of 72 keeps the values of all rows in one column, and a long address wraps
 * inside the rest of the line. A null value leaves the label standing with nothing beside it.
 */
function Row(props: { label: string; value: Maybe<string> }) {
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{props.label}</Text>
      <Text style={styles.value}>{props.value}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { backgroundColor: colors.tint },
  box: { gap: 10 },
  row: { flexDirection: 'row' },
  label: { width: 72, fontSize: 13, lineHeight: 20, color: colors.textFaint },
  value: { flex: 1, fontSize: 13, lineHeight: 20, color: colors.text },
  accented: { color: colors.accent },
  foot: { paddingBottom: space.large, textAlign: 'center' },
});
