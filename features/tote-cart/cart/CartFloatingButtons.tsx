/*
 * Lays the cart's floating controls over its contents: an optional button to the catalogue in the
 * middle, and one button in the right corner. The cart in the store decides what the corner does:
 * while it can be filled automatically a tap runs `autoFullToteCart`, otherwise the tap opens a
 * swap screen. The component observes the stores, so the corner changes over as soon as they hold
 * a cart whose `can_auto_full` is off.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { guideTarget } from '@/common/guides/guideTargets';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { colors } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { useInsets } from '@/common/ui/edges/useInsets';
import { Spinner } from '@/common/ui/motion/Spinner';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';
import { isChanging } from '../kit/changeCart';
import { autoFullToteCart } from './cartEdits';

const PERSONAL_CLOSET = require('@/assets/images/totes/personal_closet.webp');
const HELP_ME_CHOOSE = require('@/assets/images/totes/help_me_choose.webp');

interface Props {
  navigation: AppNavigation;
  /**
   * Lifts the catalogue button from 71 to 96 above the bottom inset.
   */
  isOverWarning: boolean;
}

/**
 * The spinner looks for the key 'fill', the same word that `autoFullToteCart` gives as its `what`.
 * Renaming one alone would part the spinner from the change.
 */
export const CartFloatingButtons = observer(({ navigation, isOverWarning }: Props) => {
  const { currentCustomerStore, toteCartStore, userPersonaStore } = rootStores;
  const { bottom } = useInsets();
  const cart = toteCartStore.toteCart;
  const corner = [styles.corner, { bottom: bottom + 66 }];

  // A missing subscription, a missing type and an empty occasion all lead to the plain swap
  // screen.
  function addProduct() {
    const occasion = currentCustomerStore.subscription?.subscription_type?.occasion_display;
    navigation.push(occasion ? 'SwapOccasionController' : 'SwapController');
  }

  // The first view draws nothing and lets touches through; it marks the area above the buttons for
  // the guides. Its lower edge, 136 above the inset, clears the corner button (66 + 60 = 126) and
  // just meets the catalogue button when that is raised (96 + 40 = 136).
  return (
    <>
      <View {...guideTarget('cart')} style={[styles.free, { bottom: bottom + 136 }]} />
      {!!cart?.display_more_product_entry && (
        <Touchable
          {...guideTarget('cart catalogue')}
          style={[styles.more, { bottom: bottom + (isOverWarning ? 96 : 71) }]}
          onPress={() => navigation.navigate('Products')}
        >
          <Text style={styles.moreTitle}>去挑选更多服饰</Text>
        </Touchable>
      )}
      {cart?.can_auto_full ? (
        <Touchable
          {...guideTarget('cart closet')}
          aria-label="一键填满衣箱"
          style={[corner, styles.fill]}
          onPress={autoFullToteCart}
        >
          {isChanging('fill') ? (
            <Spinner type="circle" size={24} color={colors.white} style={styles.spinner} />
          ) : (
            <Text style={styles.fillTitle}>{'一键\n填满衣箱'}</Text>
          )}
        </Touchable>
      ) : (
        <Touchable {...guideTarget('cart closet')} style={corner} onPress={addProduct}>
          <AppImage
            source={userPersonaStore.portrait ? PERSONAL_CLOSET : HELP_ME_CHOOSE}
            description={userPersonaStore.portrait ? '专属衣橱' : '帮我选衣'}
            style={styles.picture}
          />
        </Touchable>
      )}
    </>
  );
});

const SHADOW = '0 2px 8px rgba(0, 0, 0, 0.16)';

/**
 * `fill` follows `corner` in the style array, so its `right: 10` replaces the 4 while the 60 by 60
 * size stays, and the radius of 30 makes it a circle.
 */
const styles = StyleSheet.create({
  // What they leave of the cart.
  free: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
  more: {
    position: 'absolute',
    alignSelf: 'center',
    width: 160,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: colors.white,
    boxShadow: SHADOW,
  },
  moreTitle: { fontSize: 14, color: colors.text },
  corner: { position: 'absolute', right: 4, width: 60, height: 60 },
  picture: { flex: 1 },
  fill: {
    right: 10,
    justifyContent: 'center',
    borderRadius: 30,
    backgroundColor: colors.accent,
    boxShadow: SHADOW,
  },
  spinner: { alignSelf: 'center' },
  fillTitle: {
    marginBottom: 6,
    fontSize: 11,
    lineHeight: 15,
    fontWeight: '600',
    color: colors.white,
    textAlign: 'center',
  },
});
