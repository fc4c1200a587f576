/*
 * Joins the shared post form to one garment and decides what follows a successful post: the
 * incentive's page, or a toast and an offer to share a poster. Along the way it fills `notes`,
 * which `usePostingReport` makes for the draft, with what she did. The caller then learns of the
 * post through the function in the route params.
 */
import { observer } from 'mobx-react';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { postsChanged } from '@/common/events/facts';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { showNotificationDialog } from '@/common/push/showNotificationDialog';
import { rootStores } from '@/stores';
import { isPlatformRole } from '../kit/isPlatformRole';
import type { ShownPost } from '../photos/ShownPost';
import { sharePoster } from '../photos/sharePost';
import { PostForm } from './form/PostForm';
import { usePostForm } from './form/usePostForm';
import { usePostingReport } from './form/usePostingReport';

/**
 * The keys are the channels that the share panel hands to `onPress`.
 */
const CHANNEL_NAMES = { Friends: '微信好友', Timeline: '朋友圈', Groups: '微信群' };
const NOTIFICATION_OFFER = {
  title: '及时获取你的精选晒单奖励信息',
  description: '前往“米沃衣箱”-“通知”中开启',
};

/** A member's post about one garment of her tote. */
export default observer(function SubmitCustomerPhotoContainer({
  navigation,
  route,
}: ScreenProps<'SubmitCustomerPhoto'>) {
  const { toteProduct, toteProducts, toteId, isLatest, updataProductCustomerPhotos } = route.params;
  const { appStore, currentCustomerStore } = rootStores;
  const form = usePostForm({ toteProduct, toteProducts });
  const notes = usePostingReport(form.draft);

  function offerPoster(post: ShownPost) {
    // The poster uses the draft's first photo, so it does not depend on the new post's own photo
    // address.
    sharePoster(post, form.draft.photos[0]?.uri ?? '', {
      onPress: (channel) =>
        AnalyticsTracker.onEvent({
          id: 'photos_submit_success_share',
          attributes: { buttonText: CHANNEL_NAMES[channel] },
        }),
      onPressShareButton() {
        navigation.goBack();
        showNotificationDialog(NOTIFICATION_OFFER);
      },
    });
  }

  function submit() {
    // The callback runs with the finished post. The returned value tells only whether the form's
    // check passed, and is noted below.
    const hasPassed = form.submit((post, incentive) => {
      const uri = incentive?.success_url;
      if (uri) {
        // `replace` puts the page in the form's place, so going back does not lead to a form
        // already sent. The steps outside the `isOpen` tests run even if it is false.
        if (form.sender.isOpen) navigation.replace('WebPage', { uri, hideShareButton: true });
        currentCustomerStore.resetCustomerPhotoIncentiveDetail();
      } else {
        if (form.sender.isOpen) offerPoster(post);
        appStore.showToastWithOpacity('晒单成功');
        notes.isCompleted = true;
        AnalyticsTracker.onEvent({ id: 'photos_submit_success' });
      }
      // Stands after both branches, so the list of garments gets the post whichever way she is
      // led.
      updataProductCustomerPhotos?.(post, toteId, toteProduct.id, isLatest);
      postsChanged();
    });
    if (hasPassed) notes.passedAt = Date.now();
    else notes.hasFailedCheck = true;
  }

  return (
    <PostForm
      form={form}
      isUnlimited={isPlatformRole(currentCustomerStore.role)}
      rewardText="被评为严选后获得10元奖励金，被评为精选后获得"
      showsPickerSpinner
      onSubmit={submit}
      onFocusText={() => {
        notes.hadFocus = true;
      }}
      onOpenGuide={() => {
        notes.hasOpenedGuide = true;
      }}
    />
  );
});
