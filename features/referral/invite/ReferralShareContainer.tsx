/*
 * Shows the referral posters above a share panel, with wording for active salesmen or for other
 * members. The posters are requested with an input that is built once. Sharing and saving both go
 * through `capture`, which asks the poster on show for a picture by way of the ref given to the
 * pager.
 */
import { observer } from 'mobx-react';
import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { REFERRAL } from '@/common/share/REFERRAL';
import { SharePanel } from '@/common/share/SharePanel';
import { colors, fontSize, space } from '@/common/theme';
import { GreyShape } from '@/common/ui/layers/GreyShape';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import { useAnswer } from '@/common/useAnswer';
import { priceText } from '@/common/yuan';
import { rootStores } from '@/stores';
import { getPosterLink } from './posters/getPosterLink';
import { PosterPager } from './posters/PosterPager';
import type { CapturePoster } from './posters/ReferralPosterPage';
import { savePoster } from './posters/savePoster';

export default observer(function ReferralShareContainer() {
  const { copyWritingStore, currentCustomerStore, salesmanStore } = rootStores;
  // The function is handed over uncalled, so React takes its result on the first render and
  // `input` stays the same from then on.
  const [input] = useState(getPosterLink);
  const posters = useAnswer(SERVICE_TYPES.referral.REFERRAL_POSTER, { input })?.referral_posters;
  // Null as long as no pager is mounted, which `capture` has to reckon with.
  const onShow = useRef<CapturePoster>(null);
  const { height } = useWindowDimensions();

  // Shows the same toast when no poster is on show and when the capture fails. `onCaptured`
  // doesn't run in either case, so a caller can't count on being called back.
  function capture(onCaptured: (path: string) => void) {
    const tell = () => rootStores.appStore.showToastWithOpacity('海报还没准备好，请稍后再试');
    if (onShow.current) onShow.current().then(onCaptured, tell);
    else tell();
  }

  const isSalesman = salesmanStore.salesman?.state === 'active';
  // Tips from the store win, then the salesman's line. For anyone else this is falsy, and the text
  // with the reward amount is shown instead.
  const promise = copyWritingStore.referral?.share_tips || (isSalesman && '推荐客户越多，赚得越多');

  // Posters have three cases: none received yet gives the grey shape, 320 by 480 in a window 800
  // high; a filled list gives the pager; an empty list gives neither.
  return (
    <TitledScreen title={isSalesman ? '推荐客户' : '邀请好友'} hasBottomLine={false}>
      <View style={styles.stage}>
        <Text style={styles.lead}>{isSalesman ? '分享你的推荐海报' : '通过你的邀请海报'}</Text>
        <Text style={[styles.promise, { marginTop: height / 50 }]}>
          {promise || (
            <>
              好友首购月卡，双方各得
              <Text style={styles.amount}>
                {priceText(currentCustomerStore.referralSenderAmount) || '奖励金'}
              </Text>
            </>
          )}
        </Text>
        {!posters && (
          <GreyShape
            style={{ width: height * 0.4, height: height * 0.6, marginTop: height / 50 }}
          />
        )}
        {!!posters?.length && <PosterPager ref={onShow} posters={posters} />}
      </View>
      <SharePanel
        url={REFERRAL.URL}
        type="imageFile"
        notNeedReferral
        hideTitle
        hideCancel
        getViewShotImage={capture}
        savePhoto={() => savePoster(capture)}
        style={styles.panel}
      />
    </TitledScreen>
  );
});

const styles = StyleSheet.create({
  stage: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  lead: { fontSize: fontSize.small, color: colors.textFaint },
  promise: {
    paddingHorizontal: space.medium,
    fontSize: fontSize.large,
    fontWeight: '600',
    color: colors.text,
    textAlign: 'center',
  },
  amount: { color: colors.accent },
  panel: { height: 103, justifyContent: 'center' },
});
