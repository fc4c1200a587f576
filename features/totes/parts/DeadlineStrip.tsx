/*
 * Draws a grey strip with the time left on one side and a help link on the other. The time is
 * worked out at each render, and no timer here moves it on. The kind is only handed on to the
 * help.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { type FreeKind, openFreeHelp } from '@/common/totes/freeHelp';
import { Text } from '@/common/ui/text/Text';
import { readDate } from '@/platform/clocks';
import type { CurrentTote } from '@/stores/orders/TotesStore';
import type { Maybe } from '@/stores/records';
import { getDeathLineText } from '../kit/toteDeadline';
import { TextLink } from './TextLink';
import { toteLook } from './toteLook';

interface Props {
  tote: Maybe<CurrentTote>;
  kind: FreeKind;
  helpTitle: string;
}

/** The time left to decide on a delivered tote's free items, and the way to their help. */
export function DeadlineStrip({ tote, kind, helpTitle }: Props) {
  const navigation = useNavigation<AppNavigation>();
  const deliveredAt = readDate(tote?.progress_status?.delivered_at);
  // Without this, a tote with no delivery time would show 0分钟, because the text counts a missing
  // date as no time left. A deadline that has passed still draws the strip, with 0分钟.
  if (!deliveredAt) return null;
  return (
    <View style={[toteLook.greyBox, toteLook.row, styles.strip]}>
      <Text style={[toteLook.note, toteLook.fill]}>
        剩余<Text style={styles.time}>{getDeathLineText(deliveredAt)}</Text>
      </Text>
      <TextLink title={helpTitle} onPress={() => openFreeHelp(navigation, kind)} />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { paddingVertical: 8, paddingRight: 8 },
  time: { fontWeight: '700', color: '#bd8846' },
});
