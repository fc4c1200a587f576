/*
 * Shows the stylist's reason and avatar between the video and the shop window, with an arrow that
 * leads back to the video. It holds no state: the vertical scroll drives the sinking and the
 * arrow's fade, and the pager's scroll shifts the text sideways.
 */
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { colors } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Avatar } from '@/common/ui/pictures/Avatar';
import { Icon } from '@/common/ui/pictures/Icon';
import { scaleSize } from '@/common/ui/scaleSize';
import { StylistText } from '../../StylistText';
import { follow, followPages, VKU_VIDEO_HEIGHT } from '../resultLayout';
import type { Look } from '../resultPages';

interface Props {
  data: Look;
  index: number;
  scrollX: Animated.Value;
  scrollY: Animated.Value;
  shopwindowVisible: boolean;
  onPressDimissButton(): void;
}

/** Why the stylist chose the look. It moves down to make room for the arrow over the shop window. */
export function LookReasonHeader({ data, index, scrollX, scrollY, ...props }: Props) {
  // Text and avatar both sink by 34 over the video's height. The text goes from 30 to 64, clear of
  // the 50 high arrow; the avatar goes from -24 to 10, so at first its 48 high disc lies half over
  // the video.
  const sinking = (from: number, to: number) => ({
    translateY: follow(scrollY, [0, VKU_VIDEO_HEIGHT], [from, to]),
  });
  // For page 2 the text is 50 to the right while the pager is at page 1 and 50 to the left at page
  // 3.
  const translateX = followPages(scrollX, [index - 1, index, index + 1], [50, 0, -50]);
  // The arrow only reaches 0.1 at 300 and gains the rest after it. The stops rise only while
  // VKU_VIDEO_HEIGHT is above 300.
  const opacity = follow(scrollY, [0, 300, VKU_VIDEO_HEIGHT], [0, 0.1, 1]);

  return (
    <View style={styles.header}>
      <Animated.View style={[styles.reason, { transform: [sinking(30, 64), { translateX }] }]}>
        <ScrollView nestedScrollEnabled bounces={false}>
          <StylistText html={data.recommended_reason} />
        </ScrollView>
      </Animated.View>
      <Animated.View style={[styles.avatar, { transform: [sinking(-24, 10)] }]}>
        <Avatar url={data.recommend_stylist?.avatar_url} size={36} />
      </Animated.View>
      <Animated.View aria-hidden={!props.shopwindowVisible} style={[styles.corner, { opacity }]}>
        <Touchable aria-label="回到视频" style={styles.arrow} onPress={props.onPressDimissButton}>
          <Icon name="chevron-down" size={18} />
        </Touchable>
      </Animated.View>
    </View>
  );
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  header: { height: scaleSize(174), backgroundColor: colors.wash },
  reason: { height: scaleSize(102), marginHorizontal: scaleSize(16) },
  avatar: {
    ...centred,
    position: 'absolute',
    top: 0,
    left: scaleSize(18),
    width: 48,
    height: 48,
    borderRadius: 24,
    backgroundColor: colors.wash,
  },
  corner: { position: 'absolute', top: 0, right: 0 },
  arrow: { ...centred, width: 80, height: 50 },
});
