/*
 * Draws a one-band reminder, or nothing when it does not apply. It looks for the older tote among
 * the store's current totes while rendering, so as an observer it follows changes there.
 */
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';
import { toteBefore } from '../../kit/toteBefore';
import type { OpenReturn } from './returnInput';

/** Asks her to send the newer tote's free items with the older tote. */
export const ToteReturnTopBanner = observer(function ToteReturnTopBanner({
  isFreeOnly,
  freeService,
  freePurchase,
}: OpenReturn) {
  // The test picks out the tote that holds these free records, by id. Its !! guards matter:
  // without them two missing records would match as undefined === undefined.
  const older = toteBefore(
    rootStores.totesStore.current_totes,
    ({ tote_free_service: selection, tote_free_purchase: purchase }) =>
      (!!freeService && freeService.id === selection?.id) ||
      (!!freePurchase && freePurchase.id === purchase?.id),
  );
  // Both records give 'raz和vav', one gives its name alone, and none gives an empty string, which
  // hides the band.
  const kinds = [freeService && 'raz', freePurchase && 'vav'].filter(Boolean).join('和');
  if (isFreeOnly || !kinds || !older || older.progress_status?.status === 'scheduled_return') {
    return null;
  }
  return (
    <Text style={styles.band}>{`为节约你的宝贵时间\n新衣箱${kinds}请跟随旧衣箱同时寄回`}</Text>
  );
});

const styles = StyleSheet.create({
  band: {
    padding: space.small,
    fontSize: fontSize.small,
    lineHeight: 18,
    textAlign: 'center',
    color: colors.accent,
    backgroundColor: colors.tint,
  },
});
