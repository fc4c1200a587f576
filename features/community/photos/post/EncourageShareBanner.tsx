/*
 * Shows a one-tap banner to a subscriber in her first month who has a delivered tote and has not
 * posted yet. The text comes from the copywriting store, the rest from the customer store, and as
 * an observer the banner appears or goes when these change. A tap leads to the incentive's page if
 * it has one, else to her own posts.
 */
import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { colors, fontSize, radius } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';
import { FRAME_MARGIN } from './photoFrame';

/** Invites a new member, who has her first tote, to her first post. */
export const EncourageShareBanner = observer(() => {
  const navigation = useNavigation();
  const { currentCustomerStore: customer, copyWritingStore } = rootStores;
  const text = copyWritingStore.customer_photo_page?.encourage_share;
  const incentive = customer.customerPhotoIncentiveDetail;

  // The hooks stand above the early return, because React needs them called in the same order on
  // every render.
  useEffect(() => {
    if (!customer.customerPhotoIncentiveDetail) return;
    AnalyticsTracker.onEvent({
      id: 'photos_appearance',
      attributes: { column: '晒单详情页提示条' },
    });
  }, [customer]);

  const isNew = customer.firstDeliveredTote && customer.inFirstMonthAndMonthlySubscriber;
  // A count of 0 or a missing one lets the banner show, while 1 or more hides it. Without the text
  // there is nothing to show either.
  if (!isNew || customer.customer_photo?.customer_photo_count || !text) return null;

  function open() {
    const uri = incentive?.link_url;
    if (uri) navigation.navigate('WebPage', { uri, hideShareButton: true, replace: true });
    else navigation.navigate('MyCustomerPhotos');
    // `hasIncentive` tells of the detail, not of its link: with a detail that lacks `link_url` she
    // goes to her posts, and this is still true.
    AnalyticsTracker.onEvent({
      id: 'photos_detail_toast',
      attributes: { hasIncentive: !!incentive },
    });
  }

  return (
    <Touchable onPress={open}>
      <LinearGradient
        colors={[colors.tint, '#fbdcd3']}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.banner}
      >
        <Text numberOfLines={2} style={styles.text}>
          {text}
        </Text>
        <Text style={styles.button}>去晒单</Text>
      </LinearGradient>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  banner: {
    height: 60,
    marginHorizontal: FRAME_MARGIN,
    paddingHorizontal: 14,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderRadius: radius.medium,
  },
  text: { flex: 1, fontSize: 13, lineHeight: 19, color: colors.text },
  button: {
    paddingHorizontal: 12,
    overflow: 'hidden',
    borderRadius: 13,
    fontSize: fontSize.small,
    lineHeight: 26,
    color: colors.white,
    backgroundColor: colors.accent,
  },
});
