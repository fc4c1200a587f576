/*
 * Counts the garments of a tote that are still unrated and shows the number in a banner, with the
 * reward if the record names one. It draws nothing once the count is zero.
 */
import { StyleSheet } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { isFreePurchase } from '@/common/totes/toteItems';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import { CARD_PADDING } from '../parts/toteLook';
import type { PastTote } from './PastTote';

/** How many garments she has yet to rate for the reward. */
export function RatingTipsBanner({ tote }: { tote: PastTote }) {
  const items = tote.tote_products ?? [];
  // Free purchases don't count as open, yet they stay in items. With 6 items, one of them free and
  // none rated, open is 5 and the banner names 5 pieces; only when open equals 6 does it speak of
  // the whole tote.
  const open = items.filter(({ rating, product }) => !rating && !isFreePurchase(product)).length;
  if (open === 0) return null;
  const reward = tote.rating_incentive?.has_incentived_amount;

  return (
    <AppImage
      source={require('@/assets/images/tote_tab/rating_banner.svg')}
      description=""
      style={styles.banner}
    >
      <Text style={[styles.text, styles.left]}>
        {open === items.length ? '衣箱商品' : `${open}件商品`}待评价
      </Text>
      {reward != null && <Text style={styles.text}>评完得{reward}元</Text>}
      <Icon name="arrow-forward" size={14} color={colors.accent} />
    </AppImage>
  );
}

const styles = StyleSheet.create({
  banner: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: CARD_PADDING,
  },
  text: { fontSize: fontSize.small, fontWeight: '700', color: colors.accent },
  left: { flex: 1 },
});
