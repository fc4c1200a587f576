/*
 * Draws the first rent-exemption banner of a tote's free service, or nothing when there is none.
 */
import { StyleSheet } from 'react-native';
import { radius } from '@/common/theme';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import type { CurrentTote } from '@/stores/orders/TotesStore';
import type { Maybe } from '@/stores/records';

/**
 * Undefined when the tote, its service or the list is missing, or the list is empty, so it also
 * tells whether there is a banner.
 */
export const exemptRentBannerOf = (tote: Maybe<CurrentTote>) =>
  tote?.tote_free_service?.exempt_rent_tote_free_service_banners?.[0]?.image_url;

export function ExemptRentBanner({ tote }: { tote: Maybe<CurrentTote> }) {
  const uri = exemptRentBannerOf(tote);
  return uri ? <AppImage source={{ uri }} style={styles.banner} /> : null;
}

const styles = StyleSheet.create({
  banner: { width: scaleSize(311), height: scaleSize(68), borderRadius: radius.medium },
});
