import { StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { colors } from '@/common/theme';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { useAnswer } from '@/common/useAnswer';
import type { Maybe } from '@/stores/records';
import { useBannerPicture } from '../../kit/useBannerPicture';

interface Props {
  id: string;
  isMallProduct: boolean;
  isSubscriber: boolean;
}

/** Under the photos: the mall's coming sale, or an activity for subscribers. */
export function ProductActivityBanner(props: Props) {
  return props.isMallProduct ? <SaleBanner {...props} /> : <SubscriberBanner {...props} />;
}

function SubscriberBanner({ id, isSubscriber }: Props) {
  const uri = useBannerPicture('product_detail_activity_warm_up', id);
  return isSubscriber && <Strip uri={uri} />;
}

function SaleBanner({ id }: Props) {
  const variables = { display_position: 'activity_warm_up', id };
  const answer = useAnswer(SERVICE_TYPES.banner.QUERY_MALL_BANNER_GROUP, variables);
  const banner = answer?.banner_group?.banners?.find(
    ({ extra }) => extra === 'mall_product_detail_photo_bottom',
  );
  return <Strip uri={banner?.image_url} price={answer?.product?.forecast_price} />;
}

function Strip({ uri, price }: { uri: Maybe<string>; price?: Maybe<number> }) {
  if (!uri) return null;
  return (
    <View testID="activity-banner">
      <AppImage source={{ uri }} resizeMode="contain" description="活动" style={styles.picture} />
      {!!price && (
        <AppImage
          source={require('@/assets/images/product_list/forecast_price.webp')}
          description=""
          style={styles.tag}
        >
          <Text style={styles.text}>
            ¥ <Text style={styles.price}>{price}</Text>起
          </Text>
        </AppImage>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: scaleSize(375), height: scaleSize(54) },
  tag: { position: 'absolute', left: 0, bottom: 0, width: scaleSize(126), height: scaleSize(72) },
  text: {
    position: 'absolute',
    left: scaleSize(14),
    bottom: scaleSize(5),
    fontSize: 12,
    fontWeight: '700',
    color: colors.white,
  },
  price: { fontSize: scaleSize(28) },
});
