import { ownAddress } from '../../core/ownAddress';
import { seedFlag } from '../../core/World';
import { layout } from '../../pages/layout';
import { slotCoupon, walletOf } from '../account/coupons';
import { customerRecords, worldOf } from '../customers/customers';
import type { Customer } from '../customers/sampleCustomers';

export const REWARD_PATH = '/promo/size_reward';

export const incentive = seedFlag('incentive', [true, false]);

const rewardOf = customerRecords(() => ({ wasIncomplete: false, isGiven: false }));

export const isComplete = (style: Customer['style']) =>
  [
    style?.height_inches,
    style?.weight,
    style?.shape,
    style?.bust_size_number,
    style?.waist_size,
    style?.hip_size_inches,
    style?.shoulder_size || style?.shoulder_size_skip,
    style?.inseam || style?.inseam_skip,
  ].every(Boolean);

/**
 * Call it after each save. Returns the reward's address when she gets it now. If the completing
 * save doesn't ask for it, the next one that asks does.
 */
export function rewardProfile(customer: Customer, before: Customer['style'], isAsked?: boolean) {
  const reward = rewardOf(customer);
  reward.wasIncomplete ||= !isComplete(before);
  const isDue = reward.wasIncomplete && !reward.isGiven && isComplete(customer.style);
  if (!isAsked || !isDue || !incentive.of(worldOf(customer))) return null;

  reward.isGiven = true;
  walletOf(customer).coupons.push({
    ...slotCoupon(`9${customer.id}`),
    type: 'AccessoryCoupon',
    title: '加配饰券',
    sub_title: '衣箱可多选1件配饰',
  });
  return ownAddress(REWARD_PATH);
}

export const rewardPage = () =>
  layout(
    '尺码已完善',
    '从现在起，每件衣服都会为你推荐合身的尺码',
    `<div class="card"><strong>加配饰券 1 张</strong>已放入你的卡券，下个衣箱可多选1件配饰</div>
    <p class="note">身材有变化时，可以随时在「我的 - 尺码」里更新。</p>`,
  );
