/*
 * Tells her how to send a booked return herself: the address, the deadline for the tracking
 * number, the way to send it, a note on the courier, and the items. The tote's
 * return_shipping_vendor picks the text for the way and, for shunfeng, adds a link whose tap is
 * passed to the parent through openLockerGuide.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/common/theme';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { formatDate } from '@/platform/clocks';
import type { Maybe } from '@/stores/records';
import { TextLink } from '../../parts/TextLink';
import { toteLook } from '../../parts/toteLook';
import { ReturnAddress } from '../parts/ReturnAddress';
import type { BookedReturn } from './bookedReturn';
import { ReturnItems } from './ReturnItems';

/**
 * Keyed by return_shipping_vendor. A vendor without an entry yields undefined, and its section
 * then shows the title alone.
 */
const WAYS: Record<string, string> = {
  jd_express: '可自行联系京东寄回',
  shunfeng: '可自行联系顺丰或使用丰巢智能柜自助寄回',
};

interface Props {
  booked: BookedReturn;
  openLockerGuide(): void;
}

export function ToteReturnDetailSelfDeliveryView({ booked, openLockerGuide }: Props) {
  const { tote, parcel } = booked;
  const vendor = tote.return_shipping_vendor ?? '';
  // Shown only for a parcel that has no tracking number yet; once one is stored, the whole
  // deadline section goes away.
  const latest = formatDate(parcel?.latest_return_at, 'YYYY年MM月DD日 HH:mm');
  return (
    <>
      <ReturnAddress address={tote.fc_address} />
      {parcel && !parcel.shipping_code && (
        <Section
          title="寄回时间"
          text={`请在${latest}前务必上传快递单号，否则会影响新衣箱的下单或者产生商品滞还金`}
        />
      )}
      <Section title="寄回方式" text={WAYS[vendor]}>
        {vendor === 'shunfeng' && (
          <TextLink title="丰巢寄回指南" isAccented style={styles.link} onPress={openLockerGuide} />
        )}
      </Section>
      <Section title="快递公司" text={tote.scheduled_self_shunfeng_tips} />
      <ReturnItems booked={booked} />
    </>
  );
}

/**
 * Missing or empty text is skipped while title and children stay, so callers can pass a nullable
 * field as it is.
 */
function Section({
  title,
  text,
  children,
}: PropsWithChildren<{ title: string; text: Maybe<string> }>) {
  return (
    <View style={styles.section}>
      <Text style={toteLook.title}>{title}</Text>
      {!!text && <Text style={toteLook.note}>{text}</Text>}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: {
    gap: 8,
    marginHorizontal: scaleSize(16),
    paddingVertical: 18,
    borderTopWidth: 1,
    borderColor: colors.line,
  },
  link: { alignSelf: 'flex-start' },
});
