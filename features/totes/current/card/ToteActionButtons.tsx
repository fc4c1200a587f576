/*
 * Shows the row of buttons for a tote that she has received: complaint, photos, rating and, until
 * its return is booked, the return button. What the return button says, does and acts on comes
 * from getReturnButton. As an observer it renders again when the store values that it reads
 * change, such as the list of current totes or the photo incentive.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { SmallButton } from '@/common/ui/buttons/SmallButton';
import { scaleSize } from '@/common/ui/scaleSize';
import { rootStores } from '@/stores';
import type { ToteProps } from '../useToteActions';
import { IncentiveBubble, PhotoIncentiveBubble } from './IncentiveBubble';
import { getReturnButton } from './toteCardRules';

/** For a tote that has arrived. */
export const ToteActionButtons = observer(({ tote, actions }: ToteProps) => {
  const { currentCustomerStore, totesStore } = rootStores;
  const photoIncentive = currentCustomerStore.customerPhotoIncentiveDetail;
  const isBooked = tote.progress_status?.status === 'scheduled_return';
  const { has_incentived, has_incentived_amount: reward } = tote.rating_incentive ?? {};
  // `!= null` rules out both null and undefined but lets a reward of 0 through. The bubble also
  // needs a booked return and the tote's own flag.
  const offersReward = Boolean(isBooked && tote.display_rate_incentive_guide && reward != null);
  // Needs the whole list, because the button may act on the tote before this one.
  const returnButton = getReturnButton(tote, totesStore.current_totes);
  // A booked tote has three buttons and the others four, so the total width stays about the same:
  // 3 × 95 = 285 and 4 × 72 = 288, before scaling.
  const size = [styles.button, { width: scaleSize(isBooked ? 95 : 72) }];

  // The bubbles are positioned absolutely, so the margin makes room for them. The return button
  // passes returnButton.tote and not `tote`, since returnPreTote is meant for the earlier one.
  return (
    <View style={[styles.row, (offersReward || !!photoIncentive) && styles.underBubbles]}>
      <SmallButton title="商品投诉" style={size} onPress={() => actions.rateService(tote)} />
      <View>
        <SmallButton title="晒单" style={size} onPress={() => actions.postPhotos(tote)} />
        {photoIncentive && <PhotoIncentiveBubble text={photoIncentive.incentive_hint} />}
      </View>
      <View>
        <SmallButton
          title={has_incentived ? '查看评价' : '评价'}
          style={size}
          onPress={() => actions.rateTote(tote)}
        />
        {offersReward && <IncentiveBubble text={`${reward}元奖励金`} />}
      </View>
      {!isBooked && (
        <SmallButton
          title={returnButton.title}
          look="filled"
          style={size}
          onPress={() => actions[returnButton.action](returnButton.tote)}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  underBubbles: { marginTop: 14 },
  button: { height: 32, paddingHorizontal: 0 },
});
