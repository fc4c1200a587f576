/*
 * Shows a booked return, of the whole tote or of one kind of its free items, depending on `type`.
 * The courier's pickup and the parcel she sends herself are looked up separately in the same
 * booking, and each part leaves itself out when it isn't there. Taps go to `actions` with the tote
 * and the type, so that the next page finds the same booking.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/common/theme';
import { FreeKindBadge } from '@/common/totes/FreeKindBadge';
import { getScheduledReturn, type ScheduledReturnType } from '@/common/totes/scheduledReturns';
import { SmallButton } from '@/common/ui/buttons/SmallButton';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import { formatDate } from '@/platform/clocks';
import { addressText, contactText } from '../../kit/addressTexts';
import { returnTimeString } from '../../kit/returnTimeString';
import { IconLine } from '../../parts/IconLine';
import { toteLook } from '../../parts/toteLook';
import type { ToteProps } from '../useToteActions';

type Props = ToteProps & { type: ScheduledReturnType };

/** What she has booked: a courier, her own parcel, or both. */
export function ScheduledReturnCard(props: Props) {
  // With neither part booked the grey box would stand empty, so a caller needs a booking before it
  // shows this.
  return (
    <View style={[toteLook.greyBox, styles.box]}>
      <ScheduledAutoPickupCard {...props} />
      <ScheduledSelfDeliveryCard {...props} />
    </View>
  );
}

function ScheduledAutoPickupCard(props: Props) {
  const pickup = getScheduledReturn(props.tote, props.type)?.scheduled_auto_pickup;
  if (!pickup) return null;
  return (
    <Summary title="预约归还衣箱信息" {...props}>
      <IconLine icon="clock" text={returnTimeString(pickup.requested_pickup_at)} />
      <IconLine icon="person" text={contactText(pickup)} />
      <IconLine icon="pin" text={addressText(pickup)} />
    </Summary>
  );
}

function ScheduledSelfDeliveryCard(props: Props) {
  const { tote, type, actions } = props;
  const parcel = getScheduledReturn(tote, type)?.scheduled_self_delivery;
  if (!parcel) return null;
  // The tracking code decides the whole card. Until it is filled in, she sees the deadline and the
  // address to send to; afterwards the code takes their place and the button changes from filling
  // in to editing.
  const code = parcel.shipping_code;
  // Tested again below, so that the label doesn't stand there without a date.
  const latest = formatDate(parcel.latest_return_at, 'YYYY年MM月DD日 HH:mm');
  // For a whole tote this gives "自行寄回衣箱收件信息" without a code and "自行寄回衣箱信息" with one. For free
  // items "衣箱" drops out.
  const title = `自行寄回${type === 'tote_scheduled_return' ? '衣箱' : ''}${code ? '' : '收件'}信息`;

  return (
    <>
      <Summary title={title} {...props}>
        {code ? (
          <Text style={toteLook.note}>快递单号：{code}</Text>
        ) : (
          <>
            <IconLine icon="clock" text={latest && `最晚归还时间：${latest}`} />
            <IconLine icon="pin" text={tote.fc_address && `收货地址：${tote.fc_address}`} />
          </>
        )}
      </Summary>
      <SmallButton
        title={code ? '修改快递单号' : '填写快递单号'}
        style={styles.button}
        onPress={() => actions.fillInTrackingNumber(tote, type)}
      />
    </>
  );
}

/** A tap leads to the return's details. */
function Summary({
  title,
  tote,
  type,
  actions,
  children,
}: PropsWithChildren<Props & { title: string }>) {
  // The button for the tracking code stays outside this touchable, so pressing it doesn't open the
  // details as well. The badge names the kind of free items; a whole tote has none.
  return (
    <Touchable style={styles.summary} onPress={() => actions.openReturnDetail(tote, type)}>
      <View style={[toteLook.row, styles.head]}>
        {type !== 'tote_scheduled_return' && <FreeKindBadge kind={type} />}
        <Text style={[toteLook.title, toteLook.fill]}>{title}</Text>
        <Icon name="arrow-forward" size={16} color={colors.textFaint} />
      </View>
      {children}
    </Touchable>
  );
}

/**
 * The gap of `box` also separates a parcel's summary from its button, because the fragment around
 * them adds no view.
 */
const styles = StyleSheet.create({
  box: { gap: 12 },
  summary: { gap: 6 },
  head: { gap: 8, marginBottom: 2 },
  button: { height: 36, borderWidth: 0, backgroundColor: colors.line },
});
