/*
 * Loads the banners of one display position and draws them as two touchable pictures.
 * useAccountBanners holds the list and fetches it on mount, after a sign-in and after two app
 * events. AccountBanners turns its result into grey shapes, nothing or the pictures, and a press
 * opens the banner's link once requireSignIn agrees.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_NEW_BANNER_GROUP } from '@/api/groups/banner';
import { useEvent } from '@/common/events/useEvent';
import { openLink } from '@/common/links/openLink';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { ask } from '@/common/requests/ask';
import { useLoad } from '@/common/requests/useLoad';
import { requireSignIn } from '@/common/requireSignIn';
import { useSignInChange } from '@/common/signIn/useSignInChange';
import { colors } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { GreyShape } from '@/common/ui/layers/GreyShape';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import type { Answer, Member } from '@/stores/records';
import { cardStyle } from './cardStyle';

/**
 * Derived from the query's own answer, as one member of the banners in banner_group, so it follows
 * any change of that type.
 */
type Banner = Member<Answer<typeof QUERY_NEW_BANNER_GROUP, 'banner_group'>, 'banners'>;

function useAccountBanners() {
  // Undefined means that no answer has come yet, and an empty array that one came without banners.
  // A missing group is therefore stored as an empty array; otherwise the grey shapes would stay.
  const [banners, setBanners] = useState<readonly Banner[]>();
  const load = useLoad(() =>
    ask(SERVICE_TYPES.banner.QUERY_NEW_BANNER_GROUP, {
      display_position: 'customer_benefit_center',
    }).then(({ banner_group }) => setBanners(banner_group?.banners ?? [])),
  );

  // An effect may return nothing but a cleanup function, so void drops what load returns.
  useEffect(() => void load(), [load]);
  // A repeated load leaves the old list in place until the new answer replaces it, so the grey
  // shapes don't come back.
  useEvent('planBought', load);
  useEvent('becameSalesman', load);
  useSignInChange({ onSignIn: load });
  return banners;
}

/** Two banners side by side, for which it keeps room. With any other number it takes none. */
export function AccountBanners({ navigation }: { navigation: AppNavigation }) {
  const banners = useAccountBanners();
  if (!banners)
    return (
      <View style={styles.row}>
        <GreyShape style={styles.picture} />
        <GreyShape style={styles.picture} />
      </View>
    );
  if (banners.length !== 2) return null;

  return (
    <View testID="account-banners" style={styles.row}>
      {banners.map(({ id, title, image_url, link }) => (
        <Touchable key={id} onPress={() => requireSignIn() && openLink({ url: link, navigation })}>
          <AppImage
            source={{ uri: image_url }}
            description={title ?? undefined}
            style={styles.picture}
          />
        </Touchable>
      ))}
    </View>
  );
}

/**
 * No gap is set: it is what the two pictures leave of the row. Before scaling that is 343 − 2 ×
 * 166 = 11, and at the upper limits 514.5 − 2 × 249 = 16.5. The limits are 1.5 times the base
 * sizes throughout, which keeps the proportions.
 */
const styles = StyleSheet.create({
  row: {
    width: scaleSize(343, { max: 514.5 }),
    marginBottom: cardStyle.marginBottom,
    alignSelf: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  picture: {
    width: scaleSize(166, { max: 249 }),
    height: scaleSize(78, { max: 117 }),
    borderRadius: cardStyle.borderRadius,
    backgroundColor: colors.white,
  },
});
