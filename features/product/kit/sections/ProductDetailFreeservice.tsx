/*
 * Draws the closing frame of the size area and, for garments whose service settings ask for it, a
 * banner that leads to the free-selection service. It reports the banner's first appearance and
 * each tap to analytics. The frame is drawn even without the banner.
 */
import { observer } from 'mobx-react';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { radius, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import type { Maybe } from '@/stores/records';
import { sectionFrame } from '../SectionTitle';
import { useBannerPicture } from '../useBannerPicture';

interface Props {
  freeService: Maybe<{ display_guide_in_product_page?: Maybe<boolean> }>;
  isAccessory: boolean;
  navigation: Pick<AppNavigation, 'navigate'>;
}

/** The line under the size area, and over it a way to the free-selection service. */
export const ProductDetailFreeservice = observer((props: Props) => {
  const { freeService, isAccessory, navigation } = props;
  const uri = useBannerPicture('product_detail_page_size_open_free_service');
  // Missing settings count as no, so the banner stays hidden until they are there.
  const showsGuide = !isAccessory && !!freeService?.display_guide_in_product_page;
  // A ref, because setting it needs no new render. It lasts as long as the component is mounted,
  // so a new mount reports again.
  const isReported = useRef(false);

  useEffect(() => {
    // The banner may go and come back as the settings change, and this keeps that to one event.
    // While it is hidden nothing is marked as reported, so a later appearance still counts.
    if (!showsGuide || isReported.current) return;
    isReported.current = true;
    AnalyticsTracker.onEvent({
      id: 'freeservice_appearance',
      attributes: { scene: '商品详情页尺码区域入口出现' },
    });
  }, [showsGuide]);

  function open() {
    navigation.navigate('OpenFreeService');
    AnalyticsTracker.onEvent({ id: 'freeservice_product_size' });
  }

  return (
    <View style={sectionFrame}>
      {showsGuide && (
        <Touchable aria-label="开通自在选" style={styles.banner} onPress={open}>
          <AppImage source={{ uri }} style={styles.picture} />
        </Touchable>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  banner: { marginBottom: space.medium },
  picture: { height: 41, borderRadius: radius.medium },
});
