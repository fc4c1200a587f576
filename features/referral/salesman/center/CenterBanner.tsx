/*
 * Fetches the banner group for the salesman centre and draws its first banner as a picture that
 * can be pressed. Further banners in the group are ignored.
 */
import { useNavigation } from '@react-navigation/native';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { radius } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { useAnswer } from '@/common/useAnswer';

export function CenterBanner({ style }: { style: StyleProp<ViewStyle> }) {
  const { navigate } = useNavigation();
  const { QUERY_NEW_BANNER_GROUP } = SERVICE_TYPES.banner;
  const answer = useAnswer(QUERY_NEW_BANNER_GROUP, { display_position: 'salesman_center' });
  const banner = answer?.banner_group?.banners?.[0];
  // Covers the time before the answer, an empty group and a banner without a picture: nothing is
  // drawn, not even the caller's style. A banner without a link is still drawn, but pressing it
  // does nothing.
  if (!banner?.image_url) return null;

  return (
    <Touchable
      style={style}
      onPress={() => banner.link && navigate('WebPage', { uri: banner.link })}
    >
      <AppImage
        source={{ uri: banner.image_url }}
        description={banner.title ?? '活动'}
        resizeMode="contain"
        style={styles.banner}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  banner: { height: scaleSize(64), borderRadius: radius.large },
});
