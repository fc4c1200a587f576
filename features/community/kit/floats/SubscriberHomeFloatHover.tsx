/*
 * Decides what floats over the feed from the panel's state, the place in the list and the
 * customer's unread replies. The participation button excludes the other two, while the banner and
 * the reply strip can stand together.
 */
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { scaleSize } from '@/common/ui/scaleSize';
import { rootStores } from '@/stores';
import type { Banner } from '@/stores/records';
import { CustomerPhotoTrend } from './CustomerPhotoTrend';
import { FloatBanner } from './FloatBanner';
import { ParticipateButton } from './ParticipateButton';

interface Props {
  navigation: AppNavigation;
  banner?: Banner;
  /** The topmost row in view belongs to the photos. */
  isAtPhotos: boolean;
}

/** What floats over a member's feed. */
export const SubscriberHomeFloatHover = observer(({ navigation, banner, isAtPhotos }: Props) => {
  const { currentCustomerStore, panelStore } = rootStores;
  const hasReply = currentCustomerStore.unreadCustomerPhotoReview;

  // Checked first, so that a visible panel of this type hides even the participation button.
  if (panelStore.panelVisible && panelStore.componentType === 'Float') return null;
  if (isAtPhotos) return <ParticipateButton navigation={navigation} />;
  // A banner without a `link` still shows, but a tap on it does nothing.
  return (
    <>
      {banner && (
        <FloatBanner
          data={banner}
          style={hasReply && styles.aboveStrip}
          didSelectedFloat={({ link }) => link && navigation.navigate('WebPage', { uri: link })}
        />
      )}
      {hasReply && (
        <CustomerPhotoTrend onClick={() => navigation.navigate('CustomerPhotosReviewed')} />
      )}
    </>
  );
});

/**
 * The reply strip starts 11 above the bottom and is `scaleSize(50)` high, so 19 leaves a gap of 8
 * between it and the banner.
 */
const styles = StyleSheet.create({
  aboveStrip: { bottom: 19 + scaleSize(50) },
});
