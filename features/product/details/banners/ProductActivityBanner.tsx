/*
 * Draws the activity strip below a product's photos. Mall products and subscribers have different
 * sources, but both end in `Strip`, whose `uri` is undefined while unknown, null when there is no
 * banner, and otherwise the picture's address. `Strip` notes in `bannerHomeStore` whether a banner
 * came, and later strips and `MemberActivityRoom` read that note to hold room from the start.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { colors } from '@/common/theme';
import { FADE_MS } from '@/common/ui/motion/fadeTo';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { useAnswer } from '@/common/useAnswer';
import { toFen } from '@/common/yuan';
import { rootStores } from '@/stores';
import type { ProductActivity } from '@/stores/app/BannerHomeStore';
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

/** Stands for a member's strip while the page opens, if one is expected. */
export function MemberActivityRoom() {
  // Read once at the mount, so the room neither appears nor goes while the placeholder stands.
  const [isExpected] = useState(() => rootStores.bannerHomeStore.productActivities.members);
  return isExpected && <View style={[styles.picture, styles.expected]} />;
}

function SubscriberBanner({ id, isSubscriber }: Props) {
  const uri = useBannerPicture('product_detail_activity_warm_up', id);
  // The hook above has to run on every draw, so the test comes after it. Without a subscription
  // `Strip` isn't mounted, and what is expected for members stays as it was.
  return isSubscriber && <Strip activity="members" uri={uri} />;
}

function SaleBanner({ id }: Props) {
  const variables = { display_position: 'activity_warm_up', id };
  const answer = useAnswer(SERVICE_TYPES.banner.QUERY_MALL_BANNER_GROUP, variables);
  const banner = answer?.banner_group?.banners?.find(
    ({ extra }) => extra === 'mall_product_detail_photo_bottom',
  );
  // Before the answer `uri` stays undefined; after it, a banner that wasn't found becomes null.
  // `Strip` needs the difference to tell waiting from having nothing.
  return (
    <Strip
      activity="mall"
      uri={answer && (banner?.image_url ?? null)}
      price={answer?.product?.forecast_price}
    />
  );
}

interface StripProps {
  activity: ProductActivity;
  uri: Maybe<string>;
  price?: Maybe<number>;
}

/**
 * Comes out from under the photo once its picture is there, so that the title doesn't jump. Where it
 * is expected, its room is there from the start.
 */
function Strip({ activity, uri, price }: StripProps) {
  const { bannerHomeStore } = rootStores;
  // Fixed at the mount: the effect below changes the store's value, and following it would change
  // the layout of an open page.
  const [isExpected] = useState(() => bannerHomeStore.productActivities[activity]);
  const [opening] = useState(() => new Animated.Value(isExpected ? 1 : 0));
  useEffect(() => {
    // Writes nothing while the answer is out, so a page that she leaves early doesn't wipe what is
    // known.
    if (uri !== undefined) bannerHomeStore.expectProductActivity(activity, !!uri);
  }, [bannerHomeStore, activity, uri]);
  // With null there is nothing to draw. While undefined, an expected strip goes on and shows its
  // coloured room, and an unexpected one stays away. The return must follow the hooks.
  if (!uri && (uri === null || !isExpected)) return null;

  // Started by the picture's load. The margin is a layout property, so the native driver can't be
  // used. A strip that was expected is at 1 already and doesn't move.
  const open = () =>
    Animated.timing(opening, { toValue: 1, duration: FADE_MS, useNativeDriver: false }).start();
  // At 0 the strip is pulled up by its own height and takes no room; at 0.5 half of it has pushed
  // the content below down.
  const marginTop = opening.interpolate({ inputRange: [0, 1], outputRange: [-HEIGHT, 0] });
  // In the tag's condition `!!` turns an amount of 0 into false. A bare 0 would be drawn as text,
  // which React Native doesn't allow outside `Text`.
  return (
    <Animated.View testID="activity-banner" style={{ opacity: opening, marginTop }}>
      <AppImage
        source={{ uri }}
        resizeMode="contain"
        description="活动"
        style={[styles.picture, isExpected && styles.expected]}
        onLoad={open}
      />
      {!!toFen(price) && (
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
    </Animated.View>
  );
}

/**
 * May stand below the components that use it, as they read it when they are drawn, after the
 * module has run.
 */
const HEIGHT = scaleSize(54);

const styles = StyleSheet.create({
  picture: { width: scaleSize(375), height: HEIGHT },
  expected: { backgroundColor: colors.wash },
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
