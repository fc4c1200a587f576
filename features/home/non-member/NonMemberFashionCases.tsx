/*
 * Shows members' stories as pictures in a box that scrolls sideways. HomeBannerGroup asks for the
 * banners, and the list it draws is read here from bannerHomeStore, so the observer redraws once
 * they are stored. A flag in guideStore picks between two looks, and the one choice sets both the
 * layout and the picture size.
 */
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, radius } from '@/common/theme';
import { scaleSize } from '@/common/ui/scaleSize';
import { HomeCommonTitle } from '@/common/ui/text/HomeCommonTitle';
import { rootStores } from '@/stores';
import type { SectionProps } from '../feed/Section';
import { HomeBannerGroup } from '../sections/banners/HomeBannerGroup';
import { sectionStyles } from '../sections/sectionStyles';

/** True for as long as the first such section on this device lives. */
function useIsFirstShowing() {
  // The initializer runs only at mount. Were the flag read at each render, the effect below would
  // turn the grid into a strip before her eyes.
  const [isFirst] = useState(() => rootStores.guideStore.isFirstShowNonMemberHome);
  useEffect(() => {
    // Runs after the first render, so a section mounted later in the session starts out as the
    // strip.
    rootStores.guideStore.isFirstShowNonMemberHome = false;
  }, []);
  return isFirst;
}

/** Members' stories: a large grid at the first visit, later a strip. */
export const NonMemberFashionCases = observer((props: SectionProps) => {
  const { navigation, route, type, onClick } = props;
  // While this is empty the title stays away, but HomeBannerGroup is mounted all the same, because
  // it is what loads the list.
  const { nonMemberListBanner } = rootStores.bannerHomeStore;
  const isLarge = useIsFirstShowing();

  return (
    <View>
      {nonMemberListBanner.length > 0 && <HomeCommonTitle title="会员真实体验" />}
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.margins}
      >
        <HomeBannerGroup
          navigation={navigation}
          route={route}
          bannerType="non_subscriber_home_showcase_5_9"
          bannerData={nonMemberListBanner}
          vertical
          style={[isLarge && sectionStyles.grid, isLarge ? styles.grid : styles.strip]}
          contentContainerStyle={[styles.picture, isLarge ? styles.large : styles.small]}
          onClick={() => onClick?.(type)}
        />
      </ScrollView>
    </View>
  );
});

const styles = StyleSheet.create({
  margins: { paddingHorizontal: scaleSize(16) },
  grid: { rowGap: 12 },
  strip: { flexDirection: 'row', columnGap: 12 },
  picture: { borderRadius: radius.medium, backgroundColor: colors.wash },
  large: { width: scaleSize(166), height: scaleSize(222) },
  small: { width: scaleSize(102), height: scaleSize(136) },
});
