/*
 * Draws the recall offer as a red block with countdown, gifts, price and an optional extra banner,
 * followed by a collection that reaches up into it. The first banner of the offer's group is the
 * block's background, and without it the card is an empty spacer. Once laid out, the block writes
 * its end to feed.offerEnd, from which HomeMember works out when the header turns white. The
 * overlap enters both the padding and that end, so the two must change together.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { BannerImageList } from '@/common/banners/BannerImageList';
import { openLink } from '@/common/links/openLink';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { colors, fontSize, radius } from '@/common/theme';
import { useInsets } from '@/common/ui/edges/useInsets';
import { CountDownTimer } from '@/common/ui/motion/CountDownTimer';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { getAdoptiveImageHeight } from '@/common/ui/pictures/getAdoptiveImageHeight';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';
import type { Recall } from '@/stores/customer/CustomerRecord';
import { useFeed } from '../../feed/feedHooks';
import { HEADER } from '../headerGeometry';
import { RecallCollection } from './RecallCollection';
import { RecallGifts } from './RecallGifts';
import { RecallPricePanel } from './RecallPricePanel';

const WIDTH = scaleSize(375);

/** How far the collection reaches up into the red block. */
const OVERLAP = 80;

interface Props {
  navigation: AppNavigation;
  recall: Recall;
}

/** The offer to a lapsed member: her gifts, her price, and how long they last. */
export const HomeRecallCard = observer(({ navigation, recall }: Props) => {
  // Read from the store in an observer, so the collection may arrive after the card and is then
  // added below.
  const { recall_collections: collection } = rootStores.collectionsStore;
  const { top } = useInsets();
  const feed = useFeed();
  // Further banners in the group are not used; a missing group gives an empty list and so no
  // background.
  const [background, extra] = recall.banner_group?.banners ?? [];
  // The spacer is as high as the inset and the header together, so the rows after it still start
  // clear of the greeting.
  if (!background) return <View style={{ height: top + HEADER.contentTop }} />;

  // The background is positioned absolutely and adds nothing to the block's height, so it needs a
  // height of its own, worked out from its size at the drawn width.
  const height = getAdoptiveImageHeight(background.width, background.height, WIDTH);
  // Preselects the offered plan on the join screen; without one the screen is opened with no
  // parameters.
  const planId = recall.subscription_type?.id;
  // Extra room is made in the block when there are products. Its padding is then 20 + 80 = 100, of
  // which the collection covers 80 and 20 stay visible.
  const overlap = collection?.products ? OVERLAP : 0;

  return (
    <View testID="recall-card">
      <View
        style={[styles.block, { paddingBottom: 20 + overlap }]}
        onLayout={({ nativeEvent: { layout } }) => {
          // The offer ends where the collection begins: a block 700 high with the overlap ends at
          // 620. Written at every layout, so a collection that comes later corrects it.
          feed.offerEnd = layout.height - overlap;
        }}
      >
        <AppImage source={{ uri: background.image_url }} style={[styles.background, { height }]} />
        <CountDownTimer
          time={recall.expires_on}
          renderTimeView={({ day, hours, minutes, seconds }) => (
            <Text style={styles.timeLeft}>
              {`剩余时间：${day}天${hours}时${minutes}分${seconds}秒`}
            </Text>
          )}
        />
        <RecallGifts gifts={recall.customer_recall_gifts ?? []} />
        <RecallPricePanel
          recall={recall}
          onRenew={() => navigation.navigate('JoinMember', planId ? { ids: [planId] } : undefined)}
        />
        <BannerImageList
          banners={extra && [extra]}
          width={scaleSize(343)}
          style={styles.extra}
          onPress={({ link }) => openLink({ url: link, navigation })}
        />
      </View>
      {collection?.products && (
        <RecallCollection data={collection} navigation={navigation} style={styles.collection} />
      )}
    </View>
  );
});

/**
 * The collection's negative margin must match the overlap added to the block's padding, or it
 * would cover the last item or leave a gap.
 */
const styles = StyleSheet.create({
  // The picture carries the headline.
  block: { paddingTop: scaleSize(150), gap: 14, backgroundColor: '#d9432e' },
  background: { position: 'absolute', top: 0, width: WIDTH },
  timeLeft: {
    fontSize: fontSize.body,
    fontVariant: ['tabular-nums'],
    color: colors.white,
    textAlign: 'center',
  },
  extra: { alignSelf: 'center', borderRadius: radius.medium, overflow: 'hidden' },
  collection: { marginTop: -OVERLAP },
});
