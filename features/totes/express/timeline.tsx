/*
 * Draws the rows of a parcel's timeline: one for the receiving address and one for each scan. Both
 * kinds share the `row` and `texts` styles and a left column as wide as TRACK, so badge and
 * markers stand on one axis and the texts begin at the same edge. A row knows nothing of its
 * neighbours; the caller tells a scan whether it is the first or the last.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { PhoneLinkText } from '@/common/ui/text/PhoneLinkText';
import { Text } from '@/common/ui/text/Text';
import { formatDate } from '@/platform/clocks';
import { addressText, contactText } from '../kit/addressTexts';
import type { Scan, Shipment } from './useShipment';

export function ExpressAddressLine({ address }: { address: NonNullable<Shipment['address']> }) {
  return (
    <View style={styles.row}>
      <View style={styles.badge}>
        <Text style={styles.badgeText}>收</Text>
      </View>
      <View style={styles.texts}>
        <Text
          style={styles.message}
        >{`[收货地址] ${addressText(address)} ${contactText(address)}`}</Text>
      </View>
    </View>
  );
}

/**
 * Both flags are true for a lone scan.
 */
interface Props {
  scan: Scan;
  isFirst: boolean;
  isLast: boolean;
}

/**
 * The line comes before the marker in the tree, so the marker is painted over it. The last row
 * leaves the line out, as no marker follows for it to reach.
 */
export function ScanRow({ scan, isFirst, isLast }: Props) {
  // `false` for the first scan, which style arrays skip, so that its texts keep their full colour.
  const tone = !isFirst && styles.earlier;
  return (
    <View testID="scan" style={styles.row}>
      <View style={styles.track}>
        {!isLast && <View style={styles.line} />}
        <View style={[styles.marker, isFirst && styles.latest]} />
      </View>
      <View style={styles.texts}>
        <Text style={[styles.time, tone]}>
          {formatDate(scan.carrier_updated_at, 'YYYY-MM-DD HH:mm:ss')}
        </Text>
        <PhoneLinkText style={[styles.message, tone]}>{scan.carrier_message}</PhoneLinkText>
      </View>
    </View>
  );
}

/**
 * Shared by track and badge; half of it as radius makes the badge round.
 */
const TRACK = 22;

/**
 * The marker sizes and margins belong together: 7 + 7 / 2 and 3 + 15 / 2 both put the centre at
 * 10.5. The line starts at 10 and runs 10 past its row, to about the centre of the next marker.
 * Change one of these numbers and the line no longer meets the dots.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  track: { width: TRACK, alignItems: 'center' },
  line: { position: 'absolute', top: 10, bottom: -10, width: 1, backgroundColor: colors.line },
  marker: { width: 7, height: 7, marginTop: 7, borderRadius: 4, backgroundColor: '#d9d9d9' },
  latest: {
    width: 15,
    height: 15,
    marginTop: 3,
    borderRadius: 8,
    borderWidth: 3,
    borderColor: '#f9dcd5',
    backgroundColor: colors.accent,
  },
  badge: {
    width: TRACK,
    height: TRACK,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: TRACK / 2,
    backgroundColor: colors.ground,
  },
  badgeText: { fontSize: 11, color: colors.textSoft },
  texts: { flex: 1, gap: 2, paddingBottom: 22 },
  time: { fontSize: fontSize.small, lineHeight: 20, color: colors.text },
  message: { fontSize: 13, lineHeight: 21, color: colors.text },
  earlier: { color: colors.textFaint },
});
