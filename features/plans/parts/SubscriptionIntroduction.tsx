/*
 * Stacks the fixed sections that present the membership: benefits, new arrivals, trying on,
 * cleaning and quality checks. It takes no props and keeps no state; its words and pictures are
 * part of the app, and the arrivals are the carousel's own concern.
 */
import { StyleSheet, View } from 'react-native';
import { colors, space } from '@/common/theme';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { CareVideo } from '@/features/product/kit/CareVideo';
import { NewArrivalsCarousel } from './NewArrivalsCarousel';
import { SectionHeader } from './SectionHeader';

/** What a membership brings. No screen places it at present. */
export function SubscriptionIntroduction() {
  // The carousel brings its own header, so none stands above it here. When it draws nothing, the
  // next section moves up without leaving an empty heading.
  return (
    <View>
      <SectionHeader title="会员尊享权益" />
      <Picture
        source={require('@/assets/images/plans/member_service.webp')}
        width={327}
        height={196}
      />
      <NewArrivalsCarousel />

      <SectionHeader title="raz服务 增加商品满意度" />
      <Text style={styles.text}>
        为尽量减少衣服不合适的比例，米沃衣箱首创“raz”服务。每次下单衣箱可免费多选2件试穿，48小时内退回任意不合适的两件即可
      </Text>
      <Picture
        source={require('@/assets/images/plans/free_selection.webp')}
        width={327}
        height={141}
      />

      <SectionHeader title="16道清洁消毒工序" />
      <Text style={styles.text}>
        米沃衣箱自营东莞、天津两大洗衣中心，打造行业内首家全密封臭氧消毒无尘间，将无菌进行到底，比家洗更洁净安心
      </Text>
      <CareVideo description="会员开通页的洗护视频" style={styles.picture} />

      <SectionHeader title="12道测试严控品质" />
      <Text style={styles.text}>
        每一款新品上架之前，我们都会对其面料成分、色牢度、物理性能、面料安全性进行全面检测
      </Text>
      <Picture source={require('@/assets/images/plans/material.webp')} width={343} height={228} />
    </View>
  );
}

/**
 * The measures are in design units and both go through `scaleSize`, so the picture keeps its
 * proportions in any window. `source` is a number because that is what `require` gives for a
 * bundled picture.
 */
function Picture({ source, width, height }: { source: number; width: number; height: number }) {
  return (
    <AppImage
      source={source}
      style={[styles.picture, { width: scaleSize(width), height: scaleSize(height) }]}
    />
  );
}

/**
 * `picture` sets place and margin but no size, which lets the video share it with the still
 * pictures.
 */
const styles = StyleSheet.create({
  text: {
    marginHorizontal: space.medium,
    marginBottom: space.medium,
    fontSize: 13,
    lineHeight: 21,
    color: colors.textSoft,
  },
  picture: { alignSelf: 'center', marginBottom: space.large },
});
