/*
 * Asks for the banners of one display position, keeps them in its own state and draws them as a
 * wrapping grid of tiles, each of which opens its own link. Nothing shows, not even the title,
 * until at least one banner has come.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { BannerPicture } from '@/common/banners/BannerPicture';
import { openLink } from '@/common/links/openLink';
import { ask } from '@/common/requests/ask';
import { colors, radius } from '@/common/theme';
import { scaleSize } from '@/common/ui/scaleSize';
import { HomeCommonTitle } from '@/common/ui/text/HomeCommonTitle';
import type { Banner } from '@/stores/records';
import { useSectionLoad } from '../../feed/feedHooks';
import type { FeedProps } from '../../feed/Section';
import { sectionStyles } from '../sectionStyles';

export const HomeHolidayEnsembleSection = memo(({ navigation, route }: FeedProps) => {
  const [tiles, setTiles] = useState<readonly Banner[]>([]);

  // Unlike `queryBannersAt`, this request sends no `portrait_id`. An answer without a group sets
  // an empty list, which hides the section again after a reload.
  useSectionLoad(
    () =>
      ask(SERVICE_TYPES.banner.QUERY_NEW_BANNER_GROUP, {
        display_position: 'holiday_subscription_type_ensemble_banner',
      }),
    (data) => setTiles(data.banner_group?.banners ?? []),
  );
  if (tiles.length === 0) return null;

  return (
    <View>
      <HomeCommonTitle title="随心租专区" />
      <View style={sectionStyles.grid}>
        {tiles.map((tile, place) => (
          <BannerPicture
            key={place}
            banner={tile}
            style={styles.tile}
            onPress={() => openLink({ url: tile.link, navigation, route, extraData: tile })}
          />
        ))}
      </View>
    </View>
  );
});

/**
 * Two tiles of 166 take 332 of the grid's 343 design points, so about 11 stay between them and a
 * third tile wraps.
 */
const styles = StyleSheet.create({
  tile: {
    width: scaleSize(166),
    height: scaleSize(100),
    marginBottom: 10,
    borderRadius: radius.medium,
    backgroundColor: colors.wash,
  },
});
