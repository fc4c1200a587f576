/*
 * Shows a row of four round pictures that open links, taken from one of two sets in
 * productsOccasionStore. Being an observer, it redraws when its set arrives; until then four blank
 * cells hold the place. A tap hands the banner's link to openLink, along with the navigation and
 * the route.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { rootStores } from '@/stores';
import type { CurrentRoute } from '../../links/Link';
import { openLink } from '../../links/openLink';
import type { AppNavigation } from '../../navigation/AppNavigation';
import { colors } from '../../theme';
import { Touchable } from '../../ui/buttons/Touchable';
import { AppImage } from '../../ui/pictures/AppImage';
import { Text } from '../../ui/text/Text';

/** Their room, until they have come. */
const AWAITED = ['1', '2', '3', '4'].map((id) => ({
  id,
  title: null,
  image_url: null,
  link: null,
}));

interface Props {
  bannerType: 'clothing_list_top' | 'accessory_list_top';
  navigation: AppNavigation;
  route?: CurrentRoute;
}

/** The four round banners at the top of the clothing and the accessory list. */
export const ProductsListCollection = observer(({ bannerType, navigation, route }: Props) => {
  const { clothingListTopBanner, accessoryListTopBanner } = rootStores.productsOccasionStore;
  const banners =
    bannerType === 'clothing_list_top' ? clothingListTopBanner : accessoryListTopBanner;
  // Missing banners are still awaited and go on to the blank cells, while a set that has come with
  // any other number than four, say three or none, takes the row away.
  if (banners && banners.length !== 4) return null;

  // While blank, the row is hidden from screen readers and its cells can't be pressed, as they
  // have no link yet.
  return (
    <View collapsable={false} aria-hidden={!banners} style={styles.row}>
      {(banners ?? AWAITED).map(({ id, title, image_url, link }) => (
        <Touchable
          activeOpacity={0.6}
          disabled={!banners}
          key={id}
          aria-label={title ?? undefined}
          style={styles.cell}
          onPress={() => openLink({ url: link, navigation, route })}
        >
          <AppImage source={{ uri: image_url }} unCompress style={styles.picture} />
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
        </Touchable>
      ))}
    </View>
  );
});

/**
 * Fixed heights keep the row at 120 whether or not the titles have come: 20 + 48 + 8 + 16 + 20,
 * and 8 for the border.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    paddingVertical: 20,
    borderBottomWidth: 8,
    borderBottomColor: colors.wash,
  },
  cell: { flex: 1, alignItems: 'center', gap: 8, paddingHorizontal: 4 },
  picture: { width: 48, height: 48, borderRadius: 24, backgroundColor: colors.wash },
  title: { height: 16, fontSize: 12, lineHeight: 16, color: colors.text },
});
